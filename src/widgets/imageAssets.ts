import redHeart from "@/assets/screen/Common/kiv_icon_like.png";
import redHeartOutline from "@/assets/screen/Common/kiv_icon_like_outline.png";
import scan from "@/assets/screen/Common/navigation_icon_scanning.png";
import search from "@/assets/screen/Common/navigation_icon_search.png";
import linkedNodes from "@/assets/screen/Exam/linked_nodes.png";
import dailyWordFigure from "@/assets/screen/Homepage/home_figure_daily.png";
import eventFigure from "@/assets/screen/Homepage/home_figure_event.png";
import cloud from "@/assets/screen/Homepage/home_icon_cloud.png";
import dialog from "@/assets/screen/Homepage/home_icon_dialog.png";
import download from "@/assets/screen/Homepage/home_icon_download.png";
import membersIcon from "@/assets/screen/Homepage/home_icon_user.png";
import photoContact from "@/assets/screen/Homepage/home_photo_contact.png";
import photoConversation from "@/assets/screen/Homepage/home_photo_conversation.png";
import photoEn from "@/assets/screen/Homepage/home_photo_en.png";
import photoKiv from "@/assets/screen/Homepage/home_photo_kiv.png";
import photoKivClick from "@/assets/screen/Homepage/home_photo_kiv_click.png";
import photoTest from "@/assets/screen/Homepage/home_photo_test.png";
import logo from "@/assets/screen/Homepage/logo.png";
import logoOnFlag from "@/assets/screen/Homepage/logo_on_flag.png";
import searchArrowRight from "@/assets/screen/Homepage/search_arrow_right.png";
import sliderShowMore from "@/assets/screen/Homepage/slider_show_more.png";
import playIcon from "@/assets/screen/Homepage/video_banner_play_icon.png";
import showMore from "@/assets/screen/KivHome/kiv_icon_arrowright.png";
import loadingOrange from "@/assets/screen/Landing/loading_icon_orange.png";
import passwordIcon from "@/assets/screen/Landing/loading_icon_password.png";
import phoneIcon from "@/assets/screen/Landing/loading_icon_phone.png";
import secureIcon from "@/assets/screen/Landing/loading_icon_secure.png";
import accountIcon from "@/assets/screen/Landing/loading_icon_user.png";
import language from "@/assets/screen/Member/all_icon_language.png";
import recommendation from "@/assets/screen/Member/all_icon_recommendation.png";
import reminder from "@/assets/screen/Member/all_icon_reminder.png";
import setting from "@/assets/screen/Member/all_icon_setting.png";
import filter from "@/assets/screen/Word/kiv_icon_filter_B.png";
import whiteEdgedHeart from "@/assets/screen/Word/word_icon_like.png";
import whiteHeartOutline from "@/assets/screen/Word/word_icon_like_outline.png";

/** The pictures that several areas share. The others are imported where they are drawn. */
const imageAssets = {
  screen: {
    landing: {
      loadingOrange,
      user: accountIcon,
      password: passwordIcon,
      secure: secureIcon,
      phone: phoneIcon,
    },
    homePage: {
      logo,
      user: membersIcon,
      eventFigure,
      dialog,
      dailyWordFigure,
      videoBanner: {
        play: playIcon,
      },
      logoOnFlag,
      sliderShowMore,
      download,
      searchArrowRight,
      cloud,
      photoKiv,
      photoKivClick,
      photoEn,
      photoContact,
      navigation: {
        support: photoContact,
        exam: photoTest,
        conversation: photoConversation,
        word: photoEn,
        kiv: photoKiv,
      },
    },
    member: {
      setting,
      language,
      recommendation,
      reminder,
    },
    exam: {
      linkedNodes,
    },
  },
  common: {
    heart: {
      filled: {
        redBorder: redHeart,
        whiteBorder: whiteEdgedHeart,
      },
      unfilled: {
        redBorder: redHeartOutline,
        whiteBorder: whiteHeartOutline,
      },
    },
    filter,
    navigation: {
      search,
      scan,
    },
    chevron: {
      showMore,
    },
  },
};

export default imageAssets;
