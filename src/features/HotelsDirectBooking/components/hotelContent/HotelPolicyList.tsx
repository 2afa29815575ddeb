/*
 * Lists a hotel's policies, each with a heading and its content below. A policy goes to
 * TranslatableNotice when translation is offered and isTranslatable accepts it, and to
 * PolicyContent otherwise. The translation lives with the caller: the notice reads it from
 * policyTranslation and asks for a missing one through tryGetTranslation. Which of the two texts
 * is on show is kept per notice by useTranslationSwitch.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { isIconName, LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { ink, tokens } from '@/shared/kit/tokens';
import { borderBottomColor } from '@/shared/ui/commonStyles';
import type { HotelPolicy } from '@/store/model/hotel';
import type { PolicyTranslationState } from '@/store/slices/policyTranslation';
import { PolicyContent, PolicyLines } from './PolicyContent';
import { isTranslatable } from './policyRules';
import { TranslationToggle } from './TranslationToggle';
import { useTranslationSwitch } from './useTranslationSwitch';

type HotelPolicyListProps = {
  policies?: HotelPolicy[];
  /** The compact form, for among other things. */
  preview?: boolean;
  /** Offers to translate the hotel's notices; without it they stay as they are. */
  policyTranslation?: PolicyTranslationState;
  /** Asks for a policy's translation. Called only when `policyTranslation` doesn't hold it. */
  tryGetTranslation?: (policy: HotelPolicy) => void;
};

/**
 * Required makes policyTranslation compulsory here, so the list has to check for it before it
 * renders a notice.
 */
type TranslatableNoticeProps = Required<Pick<HotelPolicyListProps, 'policyTranslation'>> &
  Pick<HotelPolicyListProps, 'tryGetTranslation'> & { policy: HotelPolicy };

const TranslatableNotice = ({ policy, policyTranslation, tryGetTranslation }: TranslatableNoticeProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const { results, finishedLoading } = policyTranslation;
  // All notices share one translation state, which holds the result for a single key. Without the
  // key comparison, a notice could show the translated text of another policy as its own.
  const [isTranslationShown, switchTranslation] = useTranslationSwitch(
    results.translated && results.key === policy.key,
    () => tryGetTranslation?.(policy),
  );
  // The original lines stay in place until the translation is to be shown, so there is text to
  // read while it loads.
  return (
    <View style={styles.notice}>
      <PolicyLines values={isTranslationShown ? results.values : policy.values} />
      <TranslationToggle
        isTranslationShown={isTranslationShown}
        translationFinishedLoading={finishedLoading}
        tryGetTranslation={switchTranslation}
      />
    </View>
  );
};

const PolicyHeading = ({ type, icon }: Pick<HotelPolicy, 'type' | 'icon'>) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // A missing or unknown icon leaves a gap as wide as the content's indent, so the title still
  // lines up with the text below it.
  return (
    <View style={styles.heading}>
      {isIconName(icon) ? <LmrIcon icon={icon} small style={styles.icon} /> : <View style={styles.noIcon} />}
      <LmrText weight="emphasized" accessibilityRole="header" style={styles.title}>
        {type}
      </LmrText>
    </View>
  );
};

/** A hotel's rules: beds, breakfast, cards, notices. */
export const HotelPolicyList = ({
  policies,
  preview = false,
  policyTranslation,
  tryGetTranslation,
}: HotelPolicyListProps) => {
  // The hook has to run before the early return. Policies that arrive after the first render would
  // otherwise change the number of hooks, which React forbids.
  const styles = useLmrDynamicStyleSheet(sheet);
  if (!policies) return null;
  // The index is part of the key because two policies may share a type. Lines only separate: of
  // three policies in the full form, the first and second get one and the last doesn't. The
  // compact form has neither lines nor padding on top. An empty list gives an empty View, not
  // null.
  return (
    <View>
      {policies.map((policy, index) => (
        <View
          key={`${policy.type}-${index}`}
          style={[
            styles.policy,
            !preview && styles.fullPolicy,
            !preview && index < policies.length - 1 && styles.line,
          ]}
        >
          <PolicyHeading type={policy.type} icon={policy.icon} />
          <View style={styles.content}>
            {policyTranslation && isTranslatable(policy) ? (
              <TranslatableNotice
                policy={policy}
                policyTranslation={policyTranslation}
                tryGetTranslation={tryGetTranslation}
              />
            ) : (
              <PolicyContent policy={policy} preview={preview} />
            )}
          </View>
        </View>
      ))}
    </View>
  );
};

/**
 * flexShrink on the title makes a long one wrap beside its icon instead of running out of the row.
 */
const sheet = LmrDynamicStyleSheet.create({
  policy: { paddingBottom: tokens.spacingLg },
  fullPolicy: { paddingTop: tokens.spacingLg },
  line: { borderBottomWidth: tokens.borderSizeSm, borderBottomColor },
  heading: { flexDirection: 'row', alignItems: 'center', marginBottom: tokens.spacingBase },
  icon: { marginEnd: tokens.spacingMd, color: ink.colorZephGrayTint03 },
  noIcon: { width: tokens.spacingLg },
  title: { flexShrink: 1, lineHeight: tokens.lineHeightBase },
  content: { paddingStart: tokens.spacingLg },
  notice: { gap: tokens.spacingBase },
});
