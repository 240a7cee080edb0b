/*
 * Supplies two prompts in ten languages; the German, French, Turkish and Russian texts end in
 * their own colon, so a caller that appends one would double it.
 */
import type {Translations} from '../table';

export const content = {
  PLEASE_UPLOAD: {
    en: 'Please upload',
    ar: 'يرجى رفع',
    es: 'Por favor, sube',
    de: 'Bitte hochladen:',
    fr: 'Veuillez téléverser :',
    tr: 'Lütfen yükleyin:',
    sv: 'Ladda upp',
    zh: '请上传',
    ru: 'Пожалуйста, загрузите:',
    pt: 'Por favor, envie',
  },
  ENTER: {
    en: 'Enter',
    ar: 'أدخل',
    es: 'Introduce',
    de: 'Eingeben:',
    fr: 'Saisissez :',
    tr: 'Girin:',
    sv: 'Ange',
    zh: '请输入',
    ru: 'Введите:',
    pt: 'Insira',
  },
} satisfies Translations;
