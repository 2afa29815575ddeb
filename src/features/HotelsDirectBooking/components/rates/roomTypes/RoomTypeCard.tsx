import { memo } from 'react';
import { LmrCard } from '@/shared/kit/LmrCard';
import type { NightType } from '@/store/model/filters';
import type { RoomType } from '@/store/model/prices';
import type { SheetHost } from './BookableRate';
import { RoomTypeHeader } from './RoomTypeHeader';
import { RoomTypeRates } from './RoomTypeRates';

type RoomTypeCardProps = SheetHost & {
  roomType: RoomType;
  nightType?: NightType;
  isOpen: boolean;
  /** Asks to open the card, or to close it. */
  onToggle: (roomTypeId: string) => void;
};

/** A room type: closed, what it is and what it costs at best; open, its photos and rates. */
export const RoomTypeCard = memo(
  ({ roomType, nightType, isOpen, onToggle, ...sheetHost }: RoomTypeCardProps) => {
    if (!roomType.rateGroups?.length) return null;
    return (
      <LmrCard innerStyle={{ padding: 0 }}>
        <RoomTypeHeader
          roomType={roomType}
          nightType={nightType}
          isOpen={isOpen}
          onPress={() => onToggle(roomType.id)}
        />
        {isOpen && <RoomTypeRates roomType={roomType} {...sheetHost} />}
      </LmrCard>
    );
  },
);
