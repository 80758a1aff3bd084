const WIDEST_PHONE = 600;

/**
 * In a wide window, shows the app at a phone's size: in a frame of its own, so that the window it measures is the
 * phone's. True when it did; the app then runs in that frame, not here. Until it draws, the frame shows `logo` (markup).
 */
export function drawPhoneFrame(logo: string): boolean {
  if (window.parent !== window || window.opener || window.innerWidth <= WIDEST_PHONE) return false;
  const frame = document.createElement('iframe');
  frame.src = window.location.href;
  frame.title = document.title;
  frame.allow = 'camera; geolocation; clipboard-read; clipboard-write; web-share; publickey-credentials-get';
  frame.style.cssText =
    'width:390px;height:min(844px,calc(100vh - 48px));border:0;border-radius:40px;' +
    'box-shadow:0 0 0 10px #14213d,0 32px 80px rgba(20,33,61,.35)';
  const picture = logo.replace('<svg ', '<svg xmlns="http://www.w3.org/2000/svg" ');
  frame.style.background = `#fff url("data:image/svg+xml,${encodeURIComponent(picture)}") center / 180px no-repeat`;
  frame.addEventListener('load', function hideLogo() {
    if (frame.contentDocument?.getElementById('root')?.childElementCount === 0) requestAnimationFrame(hideLogo);
    else frame.style.background = '#fff';
  });
  document.body.style.cssText =
    'margin:0;min-height:100vh;display:flex;align-items:center;justify-content:center;' +
    'background:linear-gradient(160deg,#e3efff,#f7faff 55%,#d9e9ff)';
  document.body.replaceChildren(frame);
  return true;
}
