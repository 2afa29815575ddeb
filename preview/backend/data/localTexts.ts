/** What a house writes in the language of its country, and the same for those who don't read it. */
interface LocalTexts {
  /**
   * Language and region in one tag, such as "pt-PT". It tells the language of the description and
   * the two plain notices; the fields ending in "InEnglish" are in English whatever it says.
   */
  locale: string;
  /**
   * In the language of the locale. Unlike the notices it has no English counterpart in this table.
   */
  description: string;
  /**
   * Amounts are part of the sentence, as in "4 €" or "200円", so they don't follow the currency a
   * traveller asks for.
   */
  notice: string;
  /**
   * Must state the same facts as the notice: "2,50 €" there is "€2.50" here, so change both
   * together.
   */
  noticeInEnglish: string;
  /**
   * About the streets around the house, not the house itself. The table goes by country, so two
   * cities of one country would share this text.
   */
  cityNotice: string;
  /**
   * Filled even where the local text is English already: GB repeats the sentence, so a reader of
   * this field needs no special case.
   */
  cityNoticeInEnglish: string;
}

/** By country code. */
export const localTexts: Record<string, LocalTexts> = {
  PT: {
    locale: 'pt-PT',
    description:
      'Uma casa tranquila num dos bairros mais antigos da cidade. Quartos luminosos, boas camas e um pequeno-almoço servido até às onze, com pão da padaria ao lado.',
    notice: 'A taxa turística é paga no hotel: 4 € por pessoa e por noite, até sete noites.',
    noticeInEnglish: 'The city tax is paid at the hotel: €4 a person and night, for up to seven nights.',
    cityNotice:
      'No centro histórico, os carros só circulam com autorização. Peça-a ao hotel antes de chegar.',
    cityNoticeInEnglish: 'Cars need a permit in the old town. Ask the hotel for one before you arrive.',
  },
  IT: {
    locale: 'it-IT',
    description:
      'Una casa tranquilla in uno dei quartieri più antichi della città. Camere luminose, letti comodi e colazione fino alle undici, con il pane del forno accanto.',
    notice: 'La tassa di soggiorno si paga in hotel: 6 € a persona e a notte.',
    noticeInEnglish: 'The city tax is paid at the hotel: €6 a person and night.',
    cityNotice: 'Nel centro storico si entra in auto solo con un permesso, che l’hotel richiede per voi.',
    cityNoticeInEnglish: 'Cars need a permit in the old town. The hotel gets one for you.',
  },
  JP: {
    locale: 'ja-JP',
    description:
      '古い町並みに佇む静かな宿です。明るく簡素な客室と心地よい寝具、朝食は11時までお召し上がりいただけます。',
    notice: '宿泊税はホテルでお支払いください。お一人様一泊につき200円です。',
    noticeInEnglish: 'The accommodation tax is paid at the hotel: ¥200 a person and night.',
    cityNotice: '夜10時以降は、近隣の方のため、路地ではお静かにお願いいたします。',
    cityNoticeInEnglish:
      'After ten in the evening, please keep your voice down in the lanes, for the neighbours’ sake.',
  },
  GB: {
    locale: 'en-GB',
    description: '',
    notice: 'The main door is locked at midnight. Your room key opens it.',
    noticeInEnglish: 'The main door is locked at midnight. Your room key opens it.',
    cityNotice: 'The city centre charges for driving in it on weekdays.',
    cityNoticeInEnglish: 'The city centre charges for driving in it on weekdays.',
  },
  FR: {
    locale: 'fr-FR',
    description:
      'Une maison calme dans l’un des plus vieux quartiers de la ville. Des chambres claires, de bons lits et un petit déjeuner servi jusqu’à onze heures.',
    notice: 'La taxe de séjour se règle sur place : 2,50 € par personne et par nuit.',
    noticeInEnglish: 'The city tax is paid at the hotel: €2.50 a person and night.',
    cityNotice: 'Le quartier est interdit aux voitures le premier dimanche du mois.',
    cityNoticeInEnglish: 'The neighbourhood is closed to cars on the first Sunday of each month.',
  },
};
