import type {LanguageCode, Translations} from '../src/languages/table';

const location = {
  en: 'To show what is near you and to find your address.',
  ar: 'لعرض ما هو قريب منك والعثور على عنوانك.',
  es: 'Para mostrarte lo que tienes cerca y encontrar tu dirección.',
  de: 'Um Angebote in Ihrer Nähe zu zeigen und Ihre Adresse zu finden.',
  fr: 'Pour afficher ce qui se trouve près de vous et trouver votre adresse.',
  tr: 'Yakınınızdakileri göstermek ve adresinizi bulmak için.',
  sv: 'För att visa vad som finns nära dig och hitta din adress.',
  zh: '用于显示您附近的商家并查找您的地址。',
  ru: 'Чтобы показать, что есть рядом с вами, и определить ваш адрес.',
  pt: 'Para mostrar o que está perto de você e encontrar seu endereço.',
};

/**
 * What iOS shows below its question for a permission. The app never asks for the location in the background, for motion
 * or for Face ID, but the App Store requires a text for everything that a library could ask for.
 */
const texts: Translations = {
  NSLocationWhenInUseUsageDescription: location,
  NSLocationAlwaysAndWhenInUseUsageDescription: location,
  NSLocationAlwaysUsageDescription: location,
  NSMotionUsageDescription: {
    en: 'To determine your position more precisely.',
    ar: 'لتحديد موقعك بدقة أكبر.',
    es: 'Para determinar tu posición con más precisión.',
    de: 'Um Ihren Standort genauer zu bestimmen.',
    fr: 'Pour déterminer votre position avec plus de précision.',
    tr: 'Konumunuzu daha doğru belirlemek için.',
    sv: 'För att bestämma din position noggrannare.',
    zh: '用于更准确地确定您的位置。',
    ru: 'Чтобы точнее определить ваше местоположение.',
    pt: 'Para determinar sua localização com mais precisão.',
  },
  NSFaceIDUsageDescription: {
    en: 'To protect your account on this device.',
    ar: 'لحماية حسابك على هذا الجهاز.',
    es: 'Para proteger tu cuenta en este dispositivo.',
    de: 'Um Ihr Konto auf diesem Gerät zu schützen.',
    fr: 'Pour protéger votre compte sur cet appareil.',
    tr: 'Bu cihazdaki hesabınızı korumak için.',
    sv: 'För att skydda ditt konto på den här enheten.',
    zh: '用于保护您在此设备上的账户。',
    ru: 'Чтобы защитить вашу учётную запись на этом устройстве.',
    pt: 'Para proteger sua conta neste dispositivo.',
  },
  NSPhotoLibraryUsageDescription: {
    en: 'To use pictures that you choose for your profile and your reviews.',
    ar: 'لاستخدام الصور التي تختارها لملفك الشخصي وتقييماتك.',
    es: 'Para usar las fotos que elijas en tu perfil y en tus reseñas.',
    de: 'Um Bilder, die Sie auswählen, für Ihr Profil und Ihre Bewertungen zu verwenden.',
    fr: 'Pour utiliser les photos que vous choisissez pour votre profil et vos avis.',
    tr: 'Seçtiğiniz fotoğrafları profilinizde ve değerlendirmelerinizde kullanmak için.',
    sv: 'För att använda bilder som du väljer till din profil och dina recensioner.',
    zh: '用于在您的个人资料和评价中使用您选择的照片。',
    ru: 'Чтобы использовать выбранные вами фотографии в профиле и отзывах.',
    pt: 'Para usar as fotos que você escolher no seu perfil e nas suas avaliações.',
  },
  NSCameraUsageDescription: {
    en: 'To take pictures for your profile and your reviews.',
    ar: 'لالتقاط صور لملفك الشخصي وتقييماتك.',
    es: 'Para hacer fotos para tu perfil y tus reseñas.',
    de: 'Um Bilder für Ihr Profil und Ihre Bewertungen aufzunehmen.',
    fr: 'Pour prendre des photos pour votre profil et vos avis.',
    tr: 'Profiliniz ve değerlendirmeleriniz için fotoğraf çekmek için.',
    sv: 'För att ta bilder till din profil och dina recensioner.',
    zh: '用于为您的个人资料和评价拍摄照片。',
    ru: 'Чтобы делать снимки для профиля и отзывов.',
    pt: 'Para tirar fotos para o seu perfil e as suas avaliações.',
  },
  // iOS ends an app that lacks these two texts when the user saves a picture from a web page, such as the support chat, or
  // records a video for it.
  NSPhotoLibraryAddUsageDescription: {
    en: 'To save pictures that you want to keep.',
    ar: 'لحفظ الصور التي تريد الاحتفاظ بها.',
    es: 'Para guardar las fotos que quieras conservar.',
    de: 'Um Bilder zu speichern, die Sie behalten möchten.',
    fr: 'Pour enregistrer les photos que vous souhaitez garder.',
    tr: 'Saklamak istediğiniz fotoğrafları kaydetmek için.',
    sv: 'För att spara bilder som du vill behålla.',
    zh: '用于保存您想要保留的照片。',
    ru: 'Чтобы сохранять фотографии, которые вы хотите оставить себе.',
    pt: 'Para salvar as fotos que você quiser guardar.',
  },
  NSMicrophoneUsageDescription: {
    en: 'To record sound if you make a video to send.',
    ar: 'لتسجيل الصوت إذا صورت فيديو لإرساله.',
    es: 'Para grabar el sonido si haces un vídeo para enviarlo.',
    de: 'Um Ton aufzunehmen, wenn Sie ein Video zum Senden drehen.',
    fr: 'Pour enregistrer le son si vous filmez une vidéo à envoyer.',
    tr: 'Göndermek için video çekerseniz sesi kaydetmek için.',
    sv: 'För att spela in ljud om du filmar en video som du vill skicka.',
    zh: '用于在您拍摄要发送的视频时录制声音。',
    ru: 'Чтобы записывать звук, если вы снимаете видео для отправки.',
    pt: 'Para gravar o som se você fizer um vídeo para enviar.',
  },
};

export const permissionTexts = (language: LanguageCode): Record<string, string> =>
  Object.fromEntries(Object.entries(texts).map(([key, translations]) => [key, translations[language]]));

const languages = Object.keys(location) as LanguageCode[];

/** The texts in all languages, in the form of the app config's `locales`. iOS calls simplified Chinese `zh-Hans`. */
export const permissionLocales = Object.fromEntries(
  languages.map(language => [language === 'zh' ? 'zh-Hans' : language, {ios: permissionTexts(language)}]),
);
