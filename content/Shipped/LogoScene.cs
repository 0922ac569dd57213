using Vantoria.Content.Art;
using Vantoria.Content.Screens;

namespace Vantoria.Content.Shipped;

/// <summary>The maker's name under a felt sky; its bell swings.</summary>
internal static class LogoScene
{
    /// <summary>How far the name lies above the middle, to leave room for the hills.</summary>
    const float WordHeight = 26;

    /// <summary>The sound of the bell.</summary>
    public const string Ringing = "P_SE_Logo";

    public static SceneAsset Make(string contentFolder)
    {
        var bellPlace = LogoArt.BellPlace(contentFolder);
        return new("Logo", [Author.Template("Logo", o =>
        {
            // Until the name has come in; the bell rings on while it fades. The player has come to play.
            var logo = o.With<QorLogo>(l => (l.MinWaitTime, l.MaxWaitTime) = (0.1f, 0.2f));
            var stage = o.Stage();
            stage.Painting(LogoArt.SkyName, 0, 0, LogoArt.SkyWidth, LogoArt.SkyHeight);

            var fit = stage.Child("Fit").At(0, WordHeight);
            (logo.Wordmark, logo.WordmarkWidth) = (fit.Transform, LogoArt.WordSize.X);
            var name = fit.Child("Name");
            name.Painting(LogoArt.WordName, 0, 0, LogoArt.WordSize.X, LogoArt.WordSize.Y).Get<Sprite>()!.Depth = 1;
            // The bell hangs by its ring.
            var ring = name.Child("Ring").At(bellPlace.X, bellPlace.Y);
            ring.Painting(LogoArt.BellName, 0, -LogoArt.BellRing, LogoArt.BellSide, LogoArt.BellSide).Get<Sprite>()!.Depth = 2;
            ring.With<RotationTween>(t =>
            {
                t.From = new(0, 0, -13);
                t.To = new(0, 0, 13);
                t.Duration = 0.7f;
                t.Style = TweenStyle.PingPong;
                t.Method = TweenMethod.EaseInOut;
            });
            name.With<ScaleTween>(t =>
            {
                t.From = new(0.82f, 0.82f, 1);
                t.To = Vector3.One;
                t.Duration = 0.45f;
                t.Method = TweenMethod.BounceOut;
            });

            ring.With<AudioSource>(bells => (bells.Clip, bells.PlayAtStart) = (FirstAssets.Sound(Ringing), true));

            var cover = o.Cover();
            (logo.ImageRenderer, logo.MaskImage) = (cover, cover.Object.Off());
        })]);
    }
}
