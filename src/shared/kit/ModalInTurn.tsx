import { createContext, type ReactNode, useContext, useLayoutEffect, useState } from 'react';
import { Modal, type ModalProps, Platform } from 'react-native';
import { ModalBackListeners } from './pageInFront';

const createLine = () => {
  const waiting: (() => void)[] = [];
  const leave = (enter: () => void) => {
    const wasFirst = waiting[0] === enter;
    waiting.splice(waiting.indexOf(enter), 1);
    if (wasFirst) waiting[0]?.();
  };
  return {
    /** Calls `enter` once all who came before have left. Returns how to leave; that takes `exitTime` if one was in. */
    join: (enter: () => void, exitTime: number) => {
      waiting.push(enter);
      if (waiting[0] === enter) enter();
      return () => {
        if (waiting[0] === enter) setTimeout(leave, exitTime, enter);
        else leave(enter);
      };
    },
  };
};

const Line = createContext<ReturnType<typeof createLine> | undefined>(undefined);

/** A page, or a modal, which can have one modal over it at a time. */
export const ModalGround = ({ children }: { children: ReactNode }) => {
  const [line] = useState(createLine);
  return <Line value={line}>{children}</Line>;
};

/** How long a phone takes to remove a modal that has no animation of its own. */
export const REMOVAL_TIME = 50;

/** Without them a modal is for upright phones on iOS: it would turn the whole app. */
const ANY_WAY_ROUND: ModalProps['supportedOrientations'] = ['portrait', 'portrait-upside-down', 'landscape'];

/**
 * A modal that waits until others over the same page are gone. iOS never shows one that is opened before; those inside
 * another modal lie over that one and needn't wait. Android's back button first closes what is open inside it.
 */
export const ModalInTurn = ({ children, onRequestClose, ...props }: ModalProps) => {
  const ground = useContext(Line);
  const line = Platform.OS === 'ios' ? ground : undefined;
  const [isIn, setIsIn] = useState(!line);
  const exitTime = props.animationType === 'none' ? REMOVAL_TIME : 500;
  useLayoutEffect(() => line?.join(() => setIsIn(true), exitTime), [line, exitTime]);

  const [backListeners] = useState(() => new Set<() => boolean>());
  const goBack: ModalProps['onRequestClose'] = event => {
    const isAnswered = [...backListeners].reverse().some(answer => answer());
    if (!isAnswered) onRequestClose?.(event);
  };

  return (
    isIn && (
      <Modal supportedOrientations={ANY_WAY_ROUND} {...props} onRequestClose={goBack}>
        <ModalBackListeners value={backListeners}>
          <ModalGround>{children}</ModalGround>
        </ModalBackListeners>
      </Modal>
    )
  );
};
