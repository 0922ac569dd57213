using System.Collections;

namespace Vantoria.Game.Screens.Title;

// The server's banner, drawn by lot.
public partial class QorTitleScene
{
    /// <summary>Ids of the game's own banners in the server's statistics.</summary>
    const int MaintenanceBannerId = 99999, OwnBannerId = 99998;

    /// <summary>Width of the screen's own height, so that no edge shows beside a banner.</summary>
    const float Overlap = 0.002f;

    // By aspect.
    public SceneObject?[] BannerIamge = [], BannerBG = [];
    public Renderer? mBannerRenderer_H, mBannerRenderer_V;

    // For when the server has none, and during its maintenance.
    public Texture? WidthTex, HeightTex, mWidthTex, mHeightTex;
    public string DefaultURL = "", mDefaultURL = "";

    string URL = "";

    /// <summary>0 shows the page in the game.</summary>
    int UseBrowser = -1;

    JsonTable? SelectHT, loadingData;
    WebRequest? nowLoadingWWW;

    void FinGetBanner(ErrorCode eCode)
    {
        if (this == null)
        {
            Run.MaintenanceBanner = false;
            return;
        }
        UpdateBanner();
        // Failures are no news here, but without a server there are no banners.
        if (Run.BannerData != null)
            StartRoutine(ReadAhead());
    }

    void UpdateBanner()
    {
        HideBanners();
        if (Run.BannerData?.Tables().OrderBy(banner => banner.Int("banner_id")).ToList() is { Count: > 0 } banners)
        {
            SelectHT = Choose(banners, Rand.Range(0, 1 + banners.Sum(Weight)));
            URL = SelectHT.Text("jump_url") ?? URL;
            UseBrowser = SelectHT.Int("use_browser", UseBrowser);
        }
        CancelLoadBannerImage();
        ShowBanner(SelectHT);
    }

    void CancelLoadBannerImage()
    {
        loadingData = null;
        nowLoadingWWW?.Dispose();
        nowLoadingWWW = null;
    }

    /// <summary>Shows the banner of the record that waits; without one, or without its picture, the game's own.</summary>
    IEnumerator LoadBannerImage()
    {
        var aspect = Aspect;
        if (loadingData?.Text(aspect == 1 ? "img2_url" : "img1_url") is { Length: > 0 } address)
        {
            var request = nowLoadingWWW = WebRequest.GetPicture(address);
            yield return request.Send();
            // Turned or left meanwhile.
            if (request != nowLoadingWWW)
                yield break;
            nowLoadingWWW = null;
            if (request.Texture is { } picture)
                Show(picture);
            else
            {
                QorLogManager.Instance.Alive()?.Log("LoadBannerImage() error.");
                URL = DefaultURL;
                Show(aspect == 1 ? HeightTex : WidthTex);
            }
            request.Dispose();
        }
        else
        {
            URL = Run.MaintenanceBanner ? mDefaultURL : DefaultURL;
            Show(Run.MaintenanceBanner ? aspect == 1 ? mHeightTex : mWidthTex : aspect == 1 ? HeightTex : WidthTex);
        }

        void Show(Texture? picture)
        {
            if (picture == null || BannerIamge.ElementAtOrDefault(aspect) is not { } banner)
                return;
            if ((aspect == 1 ? mBannerRenderer_V : mBannerRenderer_H).Alive()?.Material.Alive() is { } material)
                material.MainTexture = picture;
            if (aspect == 1)
            {
                var width = 2 * ((float)Screen.Width / Screen.Height + Overlap) / QorSceneManager.Instance.uiRoot.Transform.LocalScale.X;
                banner.Transform.LocalScale = new(width, width / 5, banner.Transform.LocalScale.Z);
            }
            banner.SetActive(true);
        }
    }

    public void TapBanner()
    {
        if (StartGame || openWebViewer)
            return;
        var id = SelectHT?.Int("banner_id") ?? (Run.MaintenanceBanner ? MaintenanceBannerId : OwnBannerId);
        User.SetTapTitleBannerNum(id, Aspect);
        if (URL == "")
            return;
        if (UseBrowser == 0)
            OpenWebView(URL);
        else
            App.OpenAddress(URL);
    }

    /// <summary>The lot runs from 0 to the sum of all weights, and the first banner wins the 0 too.</summary>
    internal static JsonTable Choose(IReadOnlyList<JsonTable> banners, int lot)
    {
        var total = 0;
        foreach (var banner in banners)
            if ((total += Weight(banner)) >= lot)
                return banner;
        return banners[0];
    }

    static int Weight(JsonTable banner) => Math.Max(banner.Int("prob"), 0);

    void HideBanners()
    {
        foreach (var part in BannerIamge.Concat(BannerBG))
            part.Alive()?.SetActive(false);
    }

    void ShowBanner(JsonTable? banner)
    {
        loadingData = banner;
        if (BannerIamge.Length > 0)
            StartRoutine(LoadBannerImage());
    }
}
