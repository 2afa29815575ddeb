import { uniq } from 'es-toolkit/array/uniq';
import type { FieldCondition, StepSchema } from '@/store/model/checkout';
import { readingsOf } from './checkForm';

/** Values of the fields that others depend on, by their names. */
export type ConditionValues = Readonly<Record<string, unknown>>;

/** The fields that others depend on; a name may be a path into the step's value. */
export const conditionFields = ({ properties }: StepSchema): string[] =>
  uniq(
    [properties?.if, ...(properties?.conditional ?? []).map(block => block.if)].flatMap(condition =>
      Object.keys(condition?.properties ?? {}),
    ),
  );

const holds = ({ properties }: NonNullable<FieldCondition['if']>, values: ConditionValues) =>
  Object.entries(properties).every(([name, { enum: allowed = [] }]) =>
    readingsOf(values[name]).some(reading => reading && (allowed as unknown[]).includes(reading)),
  );

const addFields = (step: StepSchema, condition: FieldCondition, values: ConditionValues): StepSchema => {
  if (!condition.if?.properties) return step;
  const added = (holds(condition.if, values) ? condition.then : condition.else)?.properties;
  if (!added) return step;
  return {
    ...step,
    properties: { ...step.properties, ...added },
    required: [...(step.required ?? []), ...Object.keys(added)],
  };
};

/** The step with the fields that the given values ask for, and without the conditions themselves. */
export const resolveConditions = (step: StepSchema, values: ConditionValues): StepSchema => {
  const { if: condition, then, else: otherwise, conditional = [], ...fields } = step.properties!;
  const single = condition && then ? [{ if: condition, then, else: otherwise }] : [];
  return [...single, ...conditional].reduce<StepSchema>(
    (resolved, block) => addFields(resolved, block, values),
    { ...step, properties: fields },
  );
};
