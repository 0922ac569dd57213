using Vantoria.Content.Art;
using Vantoria.Content.Sound;

namespace Vantoria.Content.Shipped;

/// <summary>The maker's name under a felt sky; its bell swings.</summary>
internal static class LogoScene
{
    /// <summary>How far the name lies above the middle, to leave room for the hills.</summary>
    const float WordHeight = 26;

    public static SceneAsset Make(BundleWriter bundle, Letters letters, Canvas sky)
    {
        var (word, bell) = (LogoArt.Word(letters, out var bellPlace), LogoArt.Bell());
        PaintedAtlas.Add(bundle, "logo_word", word, isOpaque: false);
        PaintedAtlas.Add(bundle, "logo_bell", bell, isOpaque: false);

        return new("Logo", [Author.Template("Logo", o =>
        {
            // Until the name has come in; the bell rings on while it fades. The player has come to play.
            var logo = o.With<QorLogo>(l => (l.MinWaitTime, l.MaxWaitTime) = (0.1f, 0.2f));
            var stage = o.Stage();
            stage.Painting("logo_sky", sky, 0, 0, depth: 0);

            var fit = stage.Child("Fit").At(0, WordHeight);
            (logo.Wordmark, logo.WordmarkWidth) = (fit.Transform, word.Width / word.Density);
            var name = fit.Child("Name");
            name.Painting("logo_word", word, 0, 0, depth: 1);
            // The bell hangs by its ring.
            var ring = name.Child("Ring").At(bellPlace.X, bellPlace.Y);
            ring.Painting("logo_bell", bell, 0, -LogoArt.BellRing, depth: 2);
            ring.With<RotationTween>(t => (t.From, t.To, t.Duration, t.Style, t.Method) =
                (new(0, 0, -13), new(0, 0, 13), 0.7f, TweenStyle.PingPong, TweenMethod.EaseInOut));
            name.With<ScaleTween>(t => (t.From, t.To, t.Duration, t.Method) = (new(0.82f, 0.82f, 1), Vector3.One, 0.45f, TweenMethod.BounceOut));

            ring.With<AudioSource>(bells => (bells.Clip, bells.PlayAtStart) = (Repertoire.Clip("P_SE_Logo"), true));

            var cover = o.Cover();
            (logo.ImageRenderer, logo.MaskImage) = (cover, cover.Object.Off());
        })]);
    }
}
