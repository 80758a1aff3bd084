export { hi } from 'date-fns/locale/hi';
export { id } from 'date-fns/locale/id';
export { ja } from 'date-fns/locale/ja';
export { ko } from 'date-fns/locale/ko';
export { zhCN as zh } from 'date-fns/locale/zh-CN';
