/*
 * Reads the blog section. Each entry is read twice, by the parent class for its link and pictures
 * and by `Blog` for the title and the writer's name and picture.
 */
import { Fields } from '@/core/network/Fields';
import { PictureItem } from './PictureItem';
import { SectionWithIcon } from './Section';

export class Blog extends PictureItem {
  readonly title: string;
  readonly imageWriter: string;
  readonly nameWriter: string;

  constructor(reply?: unknown) {
    super(reply);
    const fields = new Fields(reply);
    this.title = fields.text('title');
    this.imageWriter = fields.text('image_writer.data.attributes.url');
    this.nameWriter = fields.text('name_writer');
  }
}

export class ContentBlog extends SectionWithIcon<Blog> {
  constructor(reply?: unknown) {
    super(reply, Blog);
  }
}
