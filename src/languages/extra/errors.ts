/*
 * Holds the general failure message in ten languages; `satisfies` makes the compiler reject a
 * missing language while keeping the exact key for types derived from this object.
 */
import type {Translations} from '../table';

export const errors = {
  UNEXPECTED_ERROR: {
    en: 'Something went wrong. Please try again.',
    ar: 'حدث خطأ ما. يرجى المحاولة مرة أخرى.',
    es: 'Algo salió mal. Inténtalo de nuevo.',
    de: 'Etwas ist schiefgelaufen. Bitte erneut versuchen.',
    fr: "Une erreur s'est produite. Veuillez réessayer.",
    tr: 'Bir sorun oluştu. Lütfen tekrar deneyin.',
    sv: 'Något gick fel. Försök igen.',
    zh: '出了点问题，请重试。',
    ru: 'Что-то пошло не так. Попробуйте ещё раз.',
    pt: 'Algo deu errado. Tente novamente.',
  },
} satisfies Translations;
