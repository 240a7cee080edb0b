/*
 * Holds the message for a point without an address in ten languages; a code added to
 * `LanguageCode` fails to compile here until its text exists.
 */
import type {Translations} from '../table';

export const places = {
  NO_ADDRESS_HERE: {
    en: 'No address found at this point',
    ar: 'لم يتم العثور على عنوان في هذه النقطة',
    es: 'No se encontró ninguna dirección en este punto',
    de: 'An diesem Punkt wurde keine Adresse gefunden',
    fr: 'Aucune adresse trouvée à cet endroit',
    tr: 'Bu noktada adres bulunamadı',
    sv: 'Ingen adress hittades på den här platsen',
    zh: '未找到此位置的地址',
    ru: 'В этой точке адрес не найден',
    pt: 'Nenhum endereço encontrado neste ponto',
  },
} satisfies Translations;
