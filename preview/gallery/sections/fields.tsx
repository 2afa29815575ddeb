/*
 * Two gallery sections for the kit's input controls: one for text, phone, select and picker
 * fields, the other for tabs, steppers and sliders. The controls get their value from outside, so
 * small components here hold it in state and pass it back in on every change. Starting values are
 * chosen to show particular states at once, such as an incomplete e-mail address or a slider thumb
 * at its limit.
 */
import { useState } from 'react';
import { Image, View } from 'react-native';
import { getFilteredDialingCodes } from '@/shared/kit/dialingCodes';
import { LmrDialingCodeList } from '@/shared/kit/LmrDialingCodeList';
import { LmrHorizontalNav } from '@/shared/kit/LmrHorizontalNav';
import { LmrHorizontalNavItem } from '@/shared/kit/LmrHorizontalNavItem';
import { LmrNumberStepper } from '@/shared/kit/LmrNumberStepper';
import { LmrPhoneNumberInput } from '@/shared/kit/LmrPhoneNumberInput';
import { LmrPicker, LmrPickerItem } from '@/shared/kit/LmrPicker';
import { LmrSectionListNoResultsText, LmrSectionListSearchField } from '@/shared/kit/LmrSectionList';
import { LmrSlider, type SliderValues } from '@/shared/kit/LmrSlider';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTextInput } from '@/shared/kit/LmrTextInput';
import { OptionSelect } from '@/shared/kit/OptionSelect';
import { PatternMask } from '@/shared/kit/PatternMask';
import { SelectButton } from '@/shared/kit/SelectButton';
import { type GallerySection, Specimen } from '../Section';

/**
 * The SVG has to be encoded because its colours contain #, which in a URI would start the fragment
 * and cut the image off there.
 */
const flag = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 16"><path fill="#19794D" d="M0 0h9v16H0z"/><path fill="#AF283D" d="M9 0h15v16H9z"/></svg>',
)}`;
/**
 * Kept apart from the list because the phone field below takes the whole object as its dialling
 * code, while the list includes the same one.
 */
const portugal = { id: 'PT', dialingCode: '+351', name: 'Portugal' };

const countries = [
  portugal,
  { id: 'ES', dialingCode: '+34', name: 'Spain' },
  { id: 'GB', dialingCode: '+44', name: 'United Kingdom' },
  { id: 'US', dialingCode: '+1', name: 'United States' },
];
/**
 * Only Portugal has an image; for any other country null is returned, so the list also shows rows
 * without a flag.
 */
const renderFlag = ({ id }: { id: string }) => (id === 'PT' ? <Image source={{ uri: flag }} /> : null);

const notFound = 'No country found';

/**
 * The search text lives here and the filtered countries are handed down, so the list itself gets
 * only what is to be shown. Suggestions are passed only while the search is empty. The choice is
 * kept as an id and so outlasts a search that hides the chosen row.
 */
const DialingCodes = () => {
  const [search, setSearch] = useState('');
  const [chosen, setChosen] = useState('PT');
  return (
    <LmrDialingCodeList
      dialingCodes={getFilteredDialingCodes(search, countries)}
      ListEmptyComponent={<LmrSectionListNoResultsText>{notFound}</LmrSectionListNoResultsText>}
      ListHeaderComponent={
        <LmrSectionListSearchField onChangeText={setSearch} placeholder="Country or code" />
      }
      onItemPress={({ id }) => setChosen(id)}
      renderFlag={renderFlag}
      selectedId={chosen}
      suggested={search ? null : { ids: ['PT'], title: 'Suggested' }}
    />
  );
};

/**
 * Each field has its own state. The name is valid as long as it isn't empty; the card number goes
 * through a mask on each change, so state holds the grouped text and not the raw input; the last
 * field is read-only and needs no handler.
 */
const TextFields = () => {
  const [name, setName] = useState('Maria');
  // Has no dot after the @, so the pattern below fails and the field starts out invalid. Adding
  // .pt makes it pass, since the test asks for a word character, a dot and more word characters at
  // the end.
  const [email, setEmail] = useState('maria@post');
  const [card, setCard] = useState('4111 1111 1');
  const [phone, setPhone] = useState('912 345 6');
  return (
    <View>
      <LmrTextInput label="First name" onChangeText={setName} valid={name !== ''} value={name} />
      <LmrTextInput
        keyboardType="email-address"
        label="E-mail"
        onChangeText={setEmail}
        valid={/\w\.\w+$/.test(email)}
        validationMessage="This address isn’t complete yet"
        value={email}
      />
      <LmrTextInput
        description="The 16 digits on the front"
        keyboardType="numeric"
        label="Card number"
        onChangeText={text => setCard(new PatternMask('9999 9999 9999 9999').mask(text))}
        placeholder="0000 0000 0000 0000"
        value={card}
      />
      <LmrPhoneNumberInput
        dialingCode={portugal}
        label="Mobile number"
        onChangeText={setPhone}
        onDialingCodePress={() => {}}
        renderFlag={renderFlag}
        value={phone}
      />
      <LmrTextInput editable={false} label="Country" value="Portugal" />
    </View>
  );
};

/**
 * The hint and the longer pickerLabel carry the same fee, one apart from the label and the other
 * joined to it.
 */
const methods = [
  { value: 'visa', label: 'Visa', hint: 'No fee', pickerLabel: 'Visa (no fee)' },
  { value: 'amex', label: 'American Express', hint: '€2.50', pickerLabel: 'American Express (€2.50)' },
];

/**
 * The first select works; the second has an error and an empty list of options, and the button
 * after it is invalid with a blank label. Those two have handlers that do nothing, so they keep
 * their state.
 */
const Selects = () => {
  const [method, setMethod] = useState('visa');
  return (
    <View>
      <OptionSelect
        defaultLabel="Payment method"
        onChange={({ value }) => setMethod(value)}
        options={methods}
        selectedOption={method}
      />
      <OptionSelect defaultLabel="Nationality" error onChange={() => {}} options={[]} />
      <SelectButton
        caption="State"
        label=" "
        onPress={() => {}}
        valid={false}
        validationMessage="Choose your state"
      />
    </View>
  );
};

/**
 * The button and the picker are separate controls joined by isOpen, which opens the picker and
 * also marks the button as focused. The age changes through onValueChange, while closing touches
 * only isOpen.
 */
const Ages = () => {
  // A string, because the picker items carry String(years) as their value and the selected one has
  // to match. The items run from '0' to '17'.
  const [age, setAge] = useState('8');
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <SelectButton
        caption="Age of the first child"
        focused={isOpen}
        label={`${age} years`}
        onPress={() => setIsOpen(true)}
      />
      <LmrPicker
        doneLabel="Apply"
        isOpen={isOpen}
        onClose={() => setIsOpen(false)}
        onValueChange={setAge}
        selectedValue={age}
      >
        {Array.from({ length: 18 }, (_, years) => (
          <LmrPickerItem key={years} label={`${years} years`} value={String(years)} />
        ))}
      </LmrPicker>
    </>
  );
};

export const fields: GallerySection = {
  title: 'Fields',
  Content: () => (
    <>
      <Specimen name="LmrTextInput, LmrPhoneNumberInput" stacked>
        <TextFields />
      </Specimen>
      <Specimen name="OptionSelect, SelectButton" stacked>
        <Selects />
      </Specimen>
      <Specimen name="LmrPicker" stacked>
        <Ages />
      </Specimen>
      <Specimen name="LmrDialingCodeList, LmrSectionListHeader" stacked>
        <View style={{ height: 420 }}>
          <DialingCodes />
        </View>
      </Specimen>
    </>
  ),
};

/**
 * Ids are the titles in lower case, both on the items and in the state, so Rooms is selected by
 * 'rooms'. The starting value has to be in lower case too.
 */
const Tabs = () => {
  const [tab, setTab] = useState('rooms');
  return (
    <LmrHorizontalNav selectedId={tab} spaceAround>
      {['Rooms', 'Reviews', 'Location', 'Amenities', 'Policies'].map(title => (
        <LmrHorizontalNavItem
          key={title}
          id={title.toLowerCase()}
          onPress={() => setTab(title.toLowerCase())}
          title={title}
        />
      ))}
    </LmrHorizontalNav>
  );
};

/**
 * Keeps two ranges to show the difference between the slider's callbacks: range takes the values
 * from onChange, committed those from onChangeEnd. The text prints both, at first €150 – €503
 * twice, with the joining string supplying the second euro sign.
 */
const Price = () => {
  // The upper value equals max, so that thumb starts at the end of the track; the lower one starts
  // inside it, above the min of 90.
  const [range, setRange] = useState<SliderValues>([150, 503]);
  const [committed, setCommitted] = useState(range);
  return (
    <View>
      <LmrText textStyle="sm">{`€${range.join(' – €')}, sent: €${committed.join(' – €')}`}</LmrText>
      <LmrSlider
        accessibilityLabels={['Lowest price', 'Highest price']}
        describeValue={price => `€${price}`}
        max={503}
        min={90}
        onChange={setRange}
        onChangeEnd={setCommitted}
        testID="price-slider"
        values={range}
      />
    </View>
  );
};

/**
 * An array with a single value, where the price slider has two. Steps of 0.5 from 0 to 5 allow 11
 * positions.
 */
const Rating = () => {
  const [rating, setRating] = useState<SliderValues>([3]);
  return (
    <LmrSlider
      accessibilityLabels={['Lowest rating']}
      max={5}
      min={0}
      onChange={setRating}
      step={0.5}
      values={rating}
    />
  );
};

const Adults = () => {
  const [adults, setAdults] = useState(2);
  // The first stepper shows the state, which starts at 2 and can move either way. The second is
  // pinned to 10, the max, to show the control at its upper limit.
  return [1, 10].map(limit => (
    <LmrNumberStepper
      key={limit}
      decreaseButtonLabel="−"
      increaseButtonLabel="+"
      label="Adults"
      max={10}
      min={1}
      onChange={setAdults}
      value={limit === 1 ? adults : limit}
    />
  ));
};

export const choices: GallerySection = {
  title: 'Tabs, steppers and sliders',
  Content: () => (
    <>
      <Specimen name="LmrHorizontalNav" stacked>
        <Tabs />
      </Specimen>
      <Specimen name="LmrNumberStepper">
        <Adults />
      </Specimen>
      <Specimen name="LmrSlider" stacked>
        <Price />
        <Rating />
      </Specimen>
    </>
  ),
};
