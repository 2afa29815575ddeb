import {
  createContext,
  memo,
  type Ref,
  useCallback,
  useContext,
  useImperativeHandle,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
} from 'react';
import { View } from 'react-native';
import { useLatest } from '@/shared/kit/useLatest';
import { useAppSelector } from '@/store/hooks';
import { getRefusal } from '../../../payment/refusal';
import { type FormError, findError, findErrors, itemType } from '../schema/checkForm';
import type { Choice, FieldOptions } from '../schema/fieldOptions';
import { type FieldType, plainType, type RecordType } from '../schema/fieldTypes';
import { changeAt, emptyValue, type FormValue } from '../schema/formValue';
import { adapterOf, type FieldTemplates } from './adapterOf';
import { labelOf } from './labelOf';

export interface FormHandle {
  /** From now on, even untouched fields say when something is wrong. */
  validate: () => { isValid: boolean; errors: FormError[] };
}

interface FormViewProps {
  ref?: Ref<FormHandle>;
  type: RecordType;
  options: Pick<FieldOptions, 'fields' | 'order'>;
  value: FormValue;
  /** Another record draws all fields anew, as other options do. */
  templates: FieldTemplates;
  /** Gets the whole new value and the path of the field that changed. */
  onChange: (value: FormValue, path: string[]) => void;
}

interface Form {
  templates: FieldTemplates;
  isChecked: boolean;
  report: (path: readonly string[], change: (value: unknown) => unknown) => void;
}

const FormContext = createContext<Form | null>(null);

interface FieldViewProps {
  type: FieldType;
  options: FieldOptions;
  value: unknown;
  /** Joined with full stops: an equal text spares the redraw that a new list would cost. */
  path: string;
}

const none: FieldOptions = {};
const below = (path: string, name: string | number) => (path ? `${path}.${name}` : String(name));

/** One field, a group or a list of them. Only those on the way to a change are drawn anew. */
const FieldView = memo((field: FieldViewProps) => {
  if (field.options.hidden) return null;
  const { is } = plainType(field.type);
  if (is === 'record') return <Group {...field} />;
  return is === 'list' ? <List {...field} /> : <SingleField {...field} />;
});

const useNames = (path: string) => useMemo(() => (path ? path.split('.') : []), [path]);

const Group = ({ type, options, value, path }: FieldViewProps) => {
  const { templates } = useContext(FormContext)!;
  const names = useNames(path);
  const { fields = {} } = plainType(type) as RecordType;
  const values = (value ?? {}) as FormValue;
  const order = options.order ?? Object.keys(fields);
  const inputs = Object.fromEntries(
    order.map(name => [
      name,
      <FieldView
        key={name}
        options={options.fields?.[name] ?? none}
        path={below(path, name)}
        type={fields[name]!}
        value={values[name]}
      />,
    ]),
  );
  const { template: Template } = adapterOf(type, options, templates);
  return <Template inputs={inputs} label={options.label} order={order} path={names} />;
};

/** Keys that stay with their items: without them the texts of a removed one would show up in the next. */
const useItemKeys = (count: number) => {
  const keys = useRef<number[]>([]).current;
  const next = useRef(0);
  while (keys.length < count) keys.push(next.current++);
  keys.length = count;
  return keys;
};

const List = ({ type, options, value, path }: FieldViewProps) => {
  const { templates, report, isChecked } = useContext(FormContext)!;
  const names = useNames(path);
  const values = Array.isArray(value) ? value : [];
  const { items } = plainType(type) as Extract<FieldType, { is: 'list' }>;
  const keys = useItemKeys(values.length);
  const error = findError(type, options, values);
  const change = (edit: (list: unknown[]) => unknown[]) =>
    report(names, list => edit(Array.isArray(list) ? list : []));

  const { template: Template, defaultConfig } = adapterOf(type, options, templates);
  const { template, config, item, ...settings } = options;
  return (
    <Template
      {...settings}
      add={() => change(list => [...list, emptyValue(itemType(items, list.length))])}
      config={{ ...config, ...defaultConfig() }}
      error={error ?? ''}
      hasError={error !== undefined && (values.length > 0 || isChecked)}
      items={values.map((itemValue, index) => ({
        key: keys[index],
        input: (
          <FieldView
            key={keys[index]}
            options={item ?? none}
            path={below(path, index)}
            type={itemType(items, index)}
            value={itemValue}
          />
        ),
        remove: () => {
          keys.splice(index, 1);
          change(list => list.filter((_, place) => place !== index));
        },
      }))}
      path={names}
    />
  );
};

const noChoice: Choice = { value: '', text: '–' };

/** Whoever needn't choose can take a choice back. */
const choicesOf = (type: FieldType): Choice[] | undefined => {
  const plain = plainType(type);
  if (plain.is !== 'choice') return undefined;
  const choices = Object.entries(plain.captions).map(([value, text]) => ({ value, text }));
  return type.is === 'optional' ? [noChoice, ...choices] : choices;
};

/** In a list of single fields, the list's own name: theirs are numbers. */
const nameIn = (path: readonly string[]) => path.findLast(name => Number.isNaN(Number(name))) ?? '';

const isEmpty = (value: unknown) => value === '' || value === null || value === undefined;

const SingleField = ({ type, options, value, path }: FieldViewProps) => {
  const { templates, report, isChecked } = useContext(FormContext)!;
  const names = useNames(path);
  const [wasChanged, setWasChanged] = useState(false);
  const {
    template: Template,
    transformer,
    defaultConfig,
  } = useMemo(() => adapterOf(type, options, templates), [type, options, templates]);
  const choices = useMemo(() => choicesOf(type), [type]);
  const config = useMemo(() => ({ ...options.config, ...defaultConfig() }), [options, defaultConfig]);
  const shown = useMemo(() => transformer.format(value), [transformer, value]);
  const onChange = useCallback(
    (newValue: unknown, isAnswer = true) => {
      if (isAnswer) setWasChanged(true);
      report(names, () => newValue);
    },
    [names, report],
  );

  const checked = transformer.parse(shown);
  const error = findError(type, options, checked);
  const hasError = error !== undefined && (wasChanged || isChecked || !isEmpty(checked));
  const refusal = useAppSelector(state => {
    const { field, reason } = getRefusal(state) ?? {};
    return field === path ? reason : undefined;
  });
  const { template, config: _, fields, order, item, ...settings } = options;
  return (
    <Template
      options={choices}
      {...settings}
      config={config}
      error={hasError ? error : ''}
      hasError={hasError}
      label={labelOf(options, nameIn(names))}
      onChange={onChange}
      path={names}
      refusal={refusal}
      value={shown}
    />
  );
};

/** Draws a form, hands on what is typed and says what is wrong. The value stays with whoever draws the form. */
export const FormView = ({ ref, type, options, value, templates, onChange }: FormViewProps) => {
  const [isChecked, setIsChecked] = useState(false);
  const latest = useLatest({ type, options, templates, onChange });

  const newest = useRef(value);
  useLayoutEffect(() => {
    newest.current = value;
  }, [value]);

  const report = useCallback<Form['report']>(
    (path, change) => {
      // Two fields can report in the same moment: the second one adds to what the first one said.
      const before = newest.current;
      newest.current = changeAt(before, path, change) as FormValue;
      // A field that was only looked at has changed nothing.
      if (newest.current === before) return;
      latest.current.onChange(newest.current, [...path]);
    },
    [latest],
  );

  useImperativeHandle(
    ref,
    () => ({
      validate: () => {
        const form = latest.current;
        const errors = findErrors(
          (field, settings) => adapterOf(field, settings, form.templates),
          form.type,
          form.options,
          newest.current,
        );
        const isValid = errors.length === 0;
        // A guest who is added after a form that was right starts without blame.
        setIsChecked(!isValid);
        return { isValid, errors };
      },
    }),
    [latest],
  );

  const form = useMemo(() => ({ templates, report, isChecked }), [templates, report, isChecked]);
  return (
    <FormContext value={form}>
      {/* Keeps the fields together where a page spaces out its parts. */}
      <View>
        <FieldView options={options} path="" type={type} value={value} />
      </View>
    </FormContext>
  );
};
