/*
 * Builds the title screen as a template, stacked by depth: the paintings at the back, then petals,
 * the large touch area, the buttons, the menu, a dimming mask and the rule popup in front. Many
 * fields come in pairs for the two ways of holding the device, with the lying one at index 0 and
 * the upright one at index 1. The helpers below build one part each and write into the same
 * QorTitleScene, which is created first. What starts switched off here waits for the component to
 * show it.
 */
using Vantoria.Content.Art;
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Managers;

namespace Vantoria.Content.Screens.Beginning;

/// <summary>The band before the great bell; everything below it can be reached without a login.</summary>
internal static class TitleScreen
{
    const int TapToStart = 2000000201, News = 2000000203, ReadPolicy = 800002010;

    /// <summary>Behind the buttons, in front of the title, and in front of its mask.</summary>
    const float BackZ = 100, MaskZ = -800, PopUpZ = -900;

    public static Template Template() => Author.Template(nameof(QorTitleScene), o =>
    {
        var title = o.With<QorTitleScene>();
        // The order is lying, then upright, as in the other paired arrays of this screen.
        title.SceneImages = [o.Painting(TitleArt.Scene, 0, 0, TitleArt.Size.X, TitleArt.Size.Y, BackZ),
            o.Painting(TitleArt.UprightScene, 0, 0, TitleArt.UprightSize.X, TitleArt.UprightSize.Y, BackZ)];
        Petals(o.Child("Petals").At(0, 0, BackZ - 5));
        // At 90 it is before the petals (95) and the painting (100) but behind the buttons, so a
        // tap on a button does not start the game.
        o.Child("StartArea").At(0, 0, BackZ - 10).Touch(3000, 3000, title, nameof(title.TapScreen));

        var top = o.Edge("Top", AnchorSide.Top);
        title.mTitleTexImage = top.Child("Name", name =>
        {
            var sign = name.Child("Sign");
            sign.Painting(TitleArt.Word, 0, 162, 739, 275, 10);
            var isles = sign.Text("Isles", ("The Bellwind Isles", "鐘風の島々"), 0, 10, 26, Ink.White);
            // The painted word says it in English already.
            isles.Object.Get<OwnWords>()!.Words[Array.IndexOf(Words.Languages, LanguageType.ENG)] = "鐘風の島々";
            // Moves the sign inside "Name" by 7 down and back; the title's own code can place
            // "Name" without fighting this tween.
            IsleMap.Drift(sign, 0, -7, 2.8f, TweenStyle.PingPong);
        });
        title.mTitleTexVOrgSize = new(800, 614);
        title.VersionLabel = o.Edge("TopRight", AnchorSide.TopRight).Text("Version", "", -24, -22, 16, Ink.White, pivot: Pivot.Right);

        title.DebugInfoPanel = Servers(o.Edge("Left", AnchorSide.Left).Child("Servers"), title);

        title.StartImage = o.Edge("Bottom", AnchorSide.Bottom).Child("Start", start =>
        {
            var call = start.Text("Text", TapToStart, 0, 0, 36, Ink.Title, 500);
            call.Pulse().Enabled = true;
            title.StartCall = call.Object;
            // Ten nearer than the mask, so the bar stays bright while the screen behind it is
            // dimmed.
            title.LoadingBar = start.Child("Loading").At(0, 0, MaskZ - 10).Gauge("Bar", 0, 0, 400, 0x5BC466, 34);
            title.LoadingCount = title.LoadingBar.Object.Text("Count", "", 0, 0, 22, Ink.White);
            title.LoadingBar.Object.Off();
        });
        // Lying, then upright: on an upright screen the call sits 120 higher above the lower edge.
        title.StartImagePos = [new(0, 42, 0), new(0, 162, 0)];
        title.MoreButton = o.Edge("BottomRight", AnchorSide.BottomRight)
            .Button("More", Look.Quiet, News, 0, 0, 150, title, nameof(title.TapMore), 50);
        // Set up but disabled, and without its two ends; those places are kept in the arrays
        // below.
        title.MoreTween = title.MoreButton.With<PositionTween>(t => (t.Duration, t.Method, t.Enabled) = (0.2f, TweenMethod.EaseOut, false));
        title.MoreImagePos = [new(-98, 46, 0), new(-98, 46, 0)];
        // 60 below the edge: the button is 50 high, so its top is still 35 outside the screen.
        title.MoreImageTweenPos = [new(-98, -60, 0), new(-98, -60, 0)];

        // The index must match the way the screen is held. Each call also hands out its renderer,
        // so the banner and its picture's renderer are set together.
        title.BannerIamge =
        [
            Banner(o.Edge("TopLeft", AnchorSide.TopLeft), "BannerLying", 112, -46, new(200, 69), out title.mBannerRenderer_H, title),
            Banner(o.Edge("BottomBanner", AnchorSide.Bottom), "BannerUpright", 0, 260, new(614, 123), out title.mBannerRenderer_V, title),
        ];
        title.WidthTex = title.mWidthTex = Painting(TitleArt.Banner);
        title.HeightTex = title.mHeightTex = Painting(TitleArt.UprightBanner);
        title.DefaultURL = title.mDefaultURL = "http://127.0.0.1:8620/pages/news.html";

        // Needs the title component from above, and its pages at -700 stay behind the mask at
        // -800, which can therefore dim an open page too.
        TitleMenu.Build(o, title);

        var mask = o.Pic("white", 0, 0, 3000, 3000, name: "Mask").Object.At(0, 0, MaskZ);
        // Collider and fade both start disabled, so the clear mask neither swallows taps nor
        // darkens anything until they are switched on.
        mask.With<BoxCollider>(area => area.Enabled = false);
        title.maskTween = mask.With<ColorTween>(fade =>
        {
            fade.From = Color.Clear;
            fade.To = Kit.Rgb(0x2B1B2E) with { A = 0.4f };
            fade.Duration = 0.3f;
            fade.Enabled = false;
        });
        title.WebViewTemplate = WebPage.Template;
        title.RulePopup = Rules(o.Child("Rules").At(0, 0, PopUpZ), title);
        o.SetLayerTree((int)Layer.UI2D);
    });

    /// <summary>Seen only while the game talks to another server than the players'.</summary>
    static SceneObject Servers(SceneObject o, QorTitleScene title)
    {
        const float line = 22;
        // Counted up by Next, so the order of the assignments is the order on the screen. The
        // first line is at 110, the seventh at -22, and the login lines follow from -44.
        var row = 0;
        title.AppVersion = Next();
        title.SubVersion = Next();
        title.BuildVersion = Next();
        title.GameServer = Next();
        title.PatchServer = Next();
        title.SelectStaging = Next();
        title.CloudBuildInfo = Next();
        for (var slot = 0; slot < title.LoginID.Length; slot++)
            title.LoginID[slot] = Next();
        // The whole panel is switched off and returned, so showing this one object brings back all
        // of its lines.
        return o.Off();

        Label Next() => o.Text("Line" + row, "", 20, 110 - line * row++, 16, Ink.White, pivot: Pivot.Left);
    }

    /// <summary>The slow wind carries them across the whole screen, however it is held.</summary>
    static void Petals(SceneObject o)
    {
        const int count = 26;
        // A fixed seed gives the same petals on every build. The calls below draw from it in turn,
        // so one more or one less changes all petals after it.
        var random = new RandState(16);
        for (var i = 0; i < count; i++)
        {
            float size = random.Range(9f, 17f), seconds = random.Range(13f, 24f);
            var petal = o.Child("Petal" + i).At(random.Range(-1150f, 650f), 760);
            // Petals 0, 3, 6 and so on are cream, the others pink.
            petal.Pic("white", 0, 0, size, size * .6f).Color = Kit.Rgb(i % 3 == 0 ? 0xFFF3E0 : 0xFFB9C8) with { A = .9f };
            petal.Swings(random.Range(40f, 80f), random.Range(1.3f, 2.4f));
            // Falls from 760 to -760. The delay is the petal's share of its own time: petal 13 of
            // 26 with 20 seconds begins after 10, so they do not come down in one burst.
            IsleMap.Drift(petal, random.Range(300f, 700f), -1520, seconds, TweenStyle.Loop).Delay = seconds * i / count;
        }
    }

    /// <summary>It lies beside this bundle; its name is all that is needed here.</summary>
    static Texture Painting(string name)
    {
        // A single pixel is enough to carry the name.
        var painting = new Canvas(0, 0, 1, 1, 1).ToPicture().ToTexture();
        painting.Name = name;
        return painting;
    }

    /// <summary>Its code gives it a picture, and on a screen held upright also the screen's width.</summary>
    static SceneObject Banner(SceneObject o, string name, float x, float y, Vector2 size, out Renderer renderer, QorTitleScene title)
    {
        // The scale gives the banner its size; the quad and the touch area of 1 by 1 grow with it,
        // to 200 by 69 for the lying one.
        var banner = o.Child(name).At(x, y).Scaled(size.X, size.Y);
        banner.With<MeshHolder>(holder => holder.SharedMesh = FadeCover.Quad);
        // A new material for each banner, so that setting one picture leaves the other alone.
        renderer = banner.With<MeshRenderer>(r => r.SharedMaterial = new Material(Shader.Find("Effect/Blend")!) { Name = name });
        banner.Touch(1, 1, title, nameof(title.TapBanner));
        return banner.Off();
    }

    /// <summary>One card for both documents, and one for a policy that has changed since; its code fills in the words.</summary>
    static QorRulePopup Rules(SceneObject o, QorTitleScene title)
    {
        const float width = 600, height = 300, beside = 132;
        var rules = o.With<QorRulePopup>();
        (rules.ScrTitleScene, rules.WebViewTemplate) = (title, WebPage.Template);
        rules.ShowTween = o.PopIn();
        // Starts almost at nothing, so the card is not seen before it pops in.
        o.Scaled(0.001f, 0.001f);

        (rules.RulesObject, rules.PrivacyPolicyObject) = (o.Child("Rules"), o.Child("Privacy"));
        var (heading, privacyHeading) = (rules.RulesObject.Window(width, height, ""), rules.PrivacyPolicyObject.Window(width, height, ""));
        var message = o.Text("Message", "", 0, 72, 26, width: width - 80, lines: 2);
        (rules.RulesButton, var buttons) = Choices("RulesButtons", -beside);
        (rules.PrivacyPolicyButton, var privacyButtons) = Choices("PrivacyButtons", 0);
        // Fills the right half of the upper row, which is free because this group's "Read" stands
        // at -132; in the privacy group "Read" is alone and centred.
        rules.RulesButton.Button("ReadPolicy", Look.Blue, ReadPolicy, beside, 0, 240, rules, nameof(rules.TapPolicy));
        TitleMenu.Languages(o, -height / 2 - 44);
        // The order is a contract with the code that fills in the words: 0 heading, 1 message, 2
        // to 4 read, agree and refuse for the rules, 5 to 7 the same for privacy, 8 the privacy
        // heading.
        rules.textLabel = [heading, message, .. buttons, .. privacyButtons, privacyHeading];
        return rules;

        (SceneObject, Label[]) Choices(string name, float read)
        {
            var choices = o.Child(name);
            SceneObject[] all =
            [
                choices.Button("Read", Look.Blue, "", read, 0, 240, rules, nameof(rules.TapRulu)),
                choices.Button("Agree", Look.Go, "", beside, -86, 240, rules, nameof(rules.TapAgree)),
                choices.Button("Refuse", Look.Quiet, "", -beside, -86, 240, rules, nameof(rules.TapDisagree)),
            ];
            // Labels come back in the order of the array above, on which textLabel depends.
            return (choices, Array.ConvertAll(all, button => button.GetBelow<Label>()!));
        }
    }
}
