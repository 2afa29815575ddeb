/*
 * Shows a hotel's rules for children as bullets, with its further remarks folded away behind a
 * button. Both come from one list of groups, looked up by key, and either may be missing. The open
 * or closed state lives in this component, so it starts closed whenever it is mounted anew.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { LmrText } from '@/shared/kit/LmrText';
import { tokens } from '@/shared/kit/tokens';
import { SeeMoreOrLessButton } from '@/shared/ui/SeeMoreOrLessButton';
import type { ChildrenAndExtraBed as Content } from '@/store/model/hotel';
import { BulletLine } from './BulletLine';
import { DetailSection } from './DetailSection';

/**
 * One entry of the optional list, so that the key passed to `groupOf` is checked against the
 * model.
 */
type Group = NonNullable<Content['content']>[number];

/** The hotel's rules for children and their beds. What else it remarks follows when asked for. */
export const ChildrenAndExtraBed = ({ childrenAndExtraBed }: { childrenAndExtraBed: Content }) => {
  const [isExpanded, setIsExpanded] = useState(false);
  const { title, content = [] } = childrenAndExtraBed;
  const groupOf = (key: Group['key']) => content.find(group => group.key === key);
  const remarks = groupOf('HotelRemarks');

  // A rule with a title shows it first and its content below. One without a title shows its
  // content as the only text, not twice. The button appears only if there are remarks to unfold.
  return (
    <DetailSection title={title}>
      {groupOf('ChildrenAndAvailableBeds')?.values?.map(({ title: who, content: rule }, index) => (
        <BulletLine key={index} text={who || rule} more={who ? rule : undefined} />
      ))}
      {isExpanded && remarks && <Remarks group={remarks} />}
      {Boolean(remarks?.values?.length) && (
        <SeeMoreOrLessButton
          source="childrenAndExtraBed"
          isActive={isExpanded}
          onPress={() => setIsExpanded(!isExpanded)}
          style={styles.button}
        />
      )}
    </DetailSection>
  );
};

const Remarks = ({ group: { title, values = [] } }: { group: Group }) => (
  <>
    {Boolean(title) && (
      <LmrText accessibilityRole="header" style={styles.remarksTitle}>
        {title}
      </LmrText>
    )}
    {values.map(({ content }, index) => (
      <BulletLine key={index} text={content} />
    ))}
  </>
);

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start' },
  remarksTitle: { marginTop: tokens.spacingMd, lineHeight: tokens.lineHeightBase },
});
