import type {LanguageCode} from './table';

/** Texts that came later than the tables, all languages side by side. A new text goes here. */
export const extra = {
  BACK: {
    en: 'Back', ar: 'رجوع', es: 'Volver', de: 'Zurück', fr: 'Retour', tr: 'Geri', sv: 'Tillbaka', zh: '返回', ru: 'Назад', pt: 'Voltar',
  },
  TODAY: {
    en: 'Today', ar: 'اليوم', es: 'Hoy', de: 'Heute', fr: 'Aujourd’hui', tr: 'Bugün', sv: 'Idag', zh: '今天', ru: 'Сегодня', pt: 'Hoje',
  },
  SHOW_PASSWORD: {
    en: 'Show password', ar: 'إظهار كلمة المرور', es: 'Mostrar contraseña', de: 'Passwort anzeigen', fr: 'Afficher le mot de passe', tr: 'Şifreyi göster', sv: 'Visa lösenord', zh: '显示密码', ru: 'Показать пароль', pt: 'Mostrar senha',
  },
  TRY_AGAIN: {
    en: 'Try again', ar: 'إعادة المحاولة', es: 'Reintentar', de: 'Erneut versuchen', fr: 'Réessayer', tr: 'Tekrar dene', sv: 'Försök igen', zh: '重试', ru: 'Повторить', pt: 'Tentar novamente',
  },
  UPDATE_READY: {
    en: 'A new version is ready', ar: 'يتوفر إصدار جديد', es: 'Hay una nueva versión', de: 'Eine neue Version ist da', fr: 'Une nouvelle version est disponible', tr: 'Yeni bir sürüm hazır', sv: 'En ny version är klar', zh: '有新版本可用', ru: 'Доступна новая версия', pt: 'Há uma nova versão',
  },
  UPDATE_QUESTION: {
    en: 'The app restarts to install it. Update now?', ar: 'سيُعاد تشغيل التطبيق لتثبيته. هل تريد التحديث الآن؟', es: 'La app se reiniciará para instalarla. ¿Actualizar ahora?', de: 'Zum Installieren startet die App neu. Jetzt aktualisieren?', fr: 'L’application redémarrera pour l’installer. Mettre à jour maintenant ?', tr: 'Yüklemek için uygulama yeniden başlatılacak. Şimdi güncellensin mi?', sv: 'Appen startar om för att installera den. Uppdatera nu?', zh: '安装时应用将重新启动。现在更新吗？', ru: 'Для установки приложение перезапустится. Обновить сейчас?', pt: 'O app será reiniciado para instalá-la. Atualizar agora?',
  },
  UPDATE_NOW: {
    en: 'Update', ar: 'تحديث', es: 'Actualizar', de: 'Aktualisieren', fr: 'Mettre à jour', tr: 'Güncelle', sv: 'Uppdatera', zh: '更新', ru: 'Обновить', pt: 'Atualizar',
  },
  LATER: {
    en: 'Later', ar: 'لاحقًا', es: 'Más tarde', de: 'Später', fr: 'Plus tard', tr: 'Daha sonra', sv: 'Senare', zh: '稍后', ru: 'Позже', pt: 'Mais tarde',
  },
  UPDATING: {
    en: 'In Progress...', ar: 'جارٍ التنفيذ...', es: 'En curso...', de: 'Wird geladen...', fr: 'En cours...', tr: 'Devam ediyor...', sv: 'Pågår...', zh: '进行中...', ru: 'Выполняется...', pt: 'Em andamento...',
  },
  PAYMENT_OPEN: {
    en: 'Your payment is still open. Place the order to finish it, or choose another payment method.',
    ar: 'لم يكتمل الدفع بعد. أرسل الطلب لإكماله أو اختر طريقة دفع أخرى.',
    es: 'Tu pago sigue pendiente. Haz el pedido para terminarlo o elige otro método de pago.',
    de: 'Deine Zahlung ist noch offen. Bestelle, um sie abzuschließen, oder wähle eine andere Zahlungsart.',
    fr: 'Votre paiement est encore en attente. Passez la commande pour le terminer ou choisissez un autre moyen de paiement.',
    tr: 'Ödemeniz henüz tamamlanmadı. Bitirmek için siparişi verin veya başka bir ödeme yöntemi seçin.',
    sv: 'Din betalning är inte klar. Lägg beställningen för att slutföra den eller välj ett annat betalsätt.',
    zh: '您的付款尚未完成。请下单以完成付款，或选择其他付款方式。',
    ru: 'Оплата ещё не завершена. Оформите заказ, чтобы закончить её, или выберите другой способ оплаты.',
    pt: 'O pagamento ainda está em aberto. Faça o pedido para concluí-lo ou escolha outra forma de pagamento.',
  },
  ALREADY_PAID: {
    en: 'This order is paid. Place it now: you will not pay again.',
    ar: 'هذا الطلب مدفوع. أرسله الآن، ولن تدفع مرة أخرى.',
    es: 'Este pedido ya está pagado. Envíalo ahora: no pagarás otra vez.',
    de: 'Diese Bestellung ist bezahlt. Schicke sie jetzt ab: Du zahlst nicht noch einmal.',
    fr: 'Cette commande est payée. Envoyez-la maintenant : vous ne paierez pas une seconde fois.',
    tr: 'Bu siparişin ödemesi yapıldı. Şimdi gönderin: tekrar ödeme yapmayacaksınız.',
    sv: 'Den här beställningen är betald. Lägg den nu: du betalar inte igen.',
    zh: '此订单已付款。请立即下单，不会再次收费。',
    ru: 'Этот заказ оплачен. Отправьте его сейчас: платить ещё раз не придётся.',
    pt: 'Este pedido já está pago. Envie-o agora: você não pagará de novo.',
  },
  PAY_AGAIN: {
    en: 'This order is paid already. Do you want to give up that payment and pay again?',
    ar: 'هذا الطلب مدفوع بالفعل. هل تريد التخلي عن ذلك الدفع والدفع مرة أخرى؟',
    es: 'Este pedido ya está pagado. ¿Quieres renunciar a ese pago y pagar otra vez?',
    de: 'Diese Bestellung ist schon bezahlt. Willst du auf diese Zahlung verzichten und noch einmal zahlen?',
    fr: 'Cette commande est déjà payée. Voulez-vous renoncer à ce paiement et payer à nouveau ?',
    tr: 'Bu siparişin ödemesi zaten yapıldı. O ödemeden vazgeçip yeniden ödemek istiyor musunuz?',
    sv: 'Den här beställningen är redan betald. Vill du avstå från den betalningen och betala igen?',
    zh: '此订单已付款。您要放弃该笔付款并重新支付吗？',
    ru: 'Этот заказ уже оплачен. Отказаться от этой оплаты и заплатить ещё раз?',
    pt: 'Este pedido já está pago. Quer abrir mão desse pagamento e pagar de novo?',
  },
  ORDER_UNANSWERED: {
    en: 'We do not know yet whether your order arrived. Open the cart to find out.',
    ar: 'لا نعرف بعد ما إذا كان طلبك قد وصل. افتح السلة لمعرفة ذلك.',
    es: 'Aún no sabemos si tu pedido ha llegado. Abre el carrito para averiguarlo.',
    de: 'Wir wissen noch nicht, ob deine Bestellung angekommen ist. Öffne den Warenkorb, um es zu erfahren.',
    fr: 'Nous ne savons pas encore si votre commande est arrivée. Ouvrez le panier pour le savoir.',
    tr: 'Siparişinizin ulaşıp ulaşmadığını henüz bilmiyoruz. Öğrenmek için sepeti açın.',
    sv: 'Vi vet ännu inte om din beställning kom fram. Öppna varukorgen för att se.',
    zh: '我们还不知道您的订单是否已送达。请打开购物车查看。',
    ru: 'Мы пока не знаем, дошёл ли ваш заказ. Откройте корзину, чтобы узнать.',
    pt: 'Ainda não sabemos se o seu pedido chegou. Abra o carrinho para descobrir.',
  },
} satisfies Record<string, Record<LanguageCode, string>>;

export type ExtraKey = keyof typeof extra;

export const extraTexts = (language: LanguageCode) =>
  Object.fromEntries(Object.entries(extra).map(([key, texts]) => [key, texts[language]])) as Record<ExtraKey, string>;
