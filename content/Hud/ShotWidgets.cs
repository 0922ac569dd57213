/*
 * Builds the templates of the widgets shown during a shot and registers them with their manager. A
 * dial is put together in a fixed order: Root makes the panel, Face and Field fill it, and Finish
 * adds the hand and the result's effects on top. Choice builds a row of signs and a larger sign
 * for the skill that was fixed. Tweens are made by Sleeping, which leaves them disabled with their
 * times and ends set, so nothing moves until a widget starts them. Depths rise from the dial's
 * back at 0 to the result's light at 7, and a new piece must fit into that order.
 */
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Screens;
using Vantoria.Content.World;

namespace Vantoria.Content.Hud;

/// <summary>Widgets beside some members during their shot: a dial that decides the quality of the shot, or a choice between skills.</summary>
internal static class ShotWidgets
{
    /// <summary>Above the unit, where no aim leads.</summary>
    static readonly Vector3 above = new(0, 96, 0);

    /// <summary>By the result.</summary>
    static readonly int[] colors = [0x7A9AC8, 0x6DB53E, 0xFFB02E];

    /// <summary>By their kinds.</summary>
    public static IEnumerable<Template> All =>
    [
        Dial("ShotDial"), Choice<QorBattleShotSkillSwitchGUI>("SkillChoice", "sun", "storm", "thunder"), Dial("ShotDialRuzidoz"), Faces(),
        Choice<QorBattleShotSkillSwitch2GUI>("SkillChoice2", "blade", "purse"),
    ];

    public static void Build(SceneObject screen) =>
        screen.Edge("ShotWidgets", AnchorSide.Bottom).Child("Widgets").At(0, 0, -95).With<QorBattleShotUIManager>(all =>
        {
            // All runs the builders again at each read, so it is read once here. Its order decides
            // which index a template has.
            all.shotUIObjects = [.. All];
            // Groups the jobs by the widget their unit uses, so two units with the same choice
            // share one entry with both jobs. Units without a choice are dropped first, which is
            // what makes reading Value valid.
            all.UIUserInfoArray = [.. Units.All.Where(unit => unit.Choice != null).GroupBy(unit => unit.Choice!.Value, unit => unit.Job)
                .Select(users => new QorBattleShotUIManager.UIUserInfo { type = users.Key, jobIDArray = [.. users] })];
        });

    static Template Dial(string name) => HudKit.Template(name, o =>
    {
        var dial = o.With<QorBattleShotRouletteGUI>();
        var root = Root(dial);
        (dial.spriteBase, dial.baseScaleTween, dial.baseAlphaTween) = Face(root);
        // Only the index of the arc is used: it picks the picture and is cast to the result.
        // DialFields, the enum and colors must therefore keep the same order.
        dial.fieldPartsArray =
            [.. HudArt.DialFields.Select((arc, result) => Field<ShotDial.FieldParts>(root, result, (ShotRouletteResult)result, 0))];
        Finish(dial, root);
    });

    /// <summary>A kind face and one that is all or nothing.</summary>
    static Template Faces() => HudKit.Template("ShotDialFaces", o =>
    {
        var dial = o.With<QorBattleShotMultiRouletteGUI>();
        var root = Root(dial);
        // Kind has one field for each result. Bold has no Good: Normal and Excellent appear twice
        // each, the second time turned by 180 degrees to the opposite side.
        dial.RoulettePanels =
        [
            Panel("Kind", (2, ShotRouletteResult.Excellent, 0), (1, ShotRouletteResult.Good, 0), (0, ShotRouletteResult.Normal, 0)),
            Panel("Bold", (1, ShotRouletteResult.Normal, 0), (1, ShotRouletteResult.Normal, 180), (2, ShotRouletteResult.Excellent, 0),
                (2, ShotRouletteResult.Excellent, 180)),
        ];
        Finish(dial, root);

        // Each panel gets its own back, tweens and fields, while the hand and the result's effects
        // from Finish are shared, as both panels hang below one root.
        QorBattleShotMultiRouletteGUI.MultiRoulettePanel Panel(string name, params (int Picture, ShotRouletteResult Result, float Turn)[] fields)
        {
            var face = root.Child(name);
            var (back, scale, alpha) = Face(face);
            return new()
            {
                RootObj = face,
                spriteBase = back,
                baseScaleTween = scale,
                baseAlphaTween = alpha,
                fields = [.. fields.Select(field => Field<ShotDial.FieldParts>(face, field.Picture, field.Result, field.Turn))],
            };
        }
    });

    static SceneObject Root(ShotDial dial)
    {
        (dial.adjustPos, dial.reach) = (above, new(HudArt.DialSize / 2 + 4, 108));
        var root = dial.rootPanelObject = dial.Object.Child("Dial");
        // Shrinks the whole dial while the rotation below turns it; both take 0.1 s, so they end
        // together.
        dial.rootScale = Sleeping<ScaleTween>(root, 0.1f, t => (t.From, t.To) = (Vector3.One, new(0.01f, 0.01f, 1)));
        dial.rootRotation = Sleeping<RotationTween>(root, 0.1f, t => t.To = new(0, 0, -120));
        return root;
    }

    static (Sprite Back, ScaleTween Scale, AlphaTween Alpha) Face(SceneObject root)
    {
        var back = root.Piece("dial", 0, 0, HudArt.DialSize, HudArt.DialSize, 0);
        // The scale of a piece holds its size, so the ends of the tween are multiples of it: the
        // back comes in at 1.5 times its size and settles at its own.
        var size = back.Transform.LocalScale;
        return (back, Sleeping<ScaleTween>(back.Object, 0.2f, t => (t.From, t.To) = (size * new Vector3(1.5f, 1.5f, 1), size)),
            Sleeping<AlphaTween>(back.Object, 0.15f, t => t.To = 1));
    }

    static T Field<T>(SceneObject face, int picture, ShotRouletteResult result, float turn) where T : ShotDial.FieldParts, new()
    {
        // The number of children so far goes into the name, which keeps the names of a face's
        // fields apart.
        var field = face.Child("Field" + face.Transform.Count).Turned(0, 0, turn);
        // The colour follows the result and not the picture: on the Bold face picture 1 stands for
        // Normal and takes Normal's colour.
        field.Piece("dial_field" + picture, 0, 0, HudArt.DialSize, HudArt.DialSize, 1).Color = Kit.Rgb(colors[(int)result]);
        var flash = field.Piece("dial_field" + picture, 0, 0, HudArt.DialSize, HudArt.DialSize, 2, "Flash");
        var (from, to) = HudArt.DialFields[picture];
        // Both angles are turned with the field and brought below 360. The 0.001 keeps an end at
        // 360 from becoming 0: it stays at 359.999, above its start. A field that crosses zero
        // does have its start above its end: 170 to 190, turned by 180, gives 350 to 9.999. The
        // opening is delayed by 0.04 s for each step of the result's value, so fields with the
        // same result open together.
        return new()
        {
            myResult = result,
            startAngle = (from + turn) % 360,
            endAngle = (to + turn - 0.001f) % 360,
            flashSprite = flash,
            flashTween = Sleeping<AlphaTween>(flash.Object, 0.05f, t => t.To = 1),
            scaleTween = Sleeping<ScaleTween>(field, 0.1f, t => (t.From, t.To) = (Vector3.One, Vector3.One)),
            openFrom = 1.8f,
            focusTo = 1.12f,
            openDelay = 0.04f * (int)result,
        };
    }

    /// <summary>Adds the dial's hand and the effects of its results.</summary>
    static void Finish(ShotDial dial, SceneObject root)
    {
        var hand = root.Child("Hand");
        hand.Piece("dial_hand", 0, 0, HudArt.DialSize, HudArt.DialSize, 4);
        dial.arrow = hand.Transform;
        dial.arrowScale = Sleeping<ScaleTween>(hand, 0.2f, t => t.To = Vector3.One);
        // No ends are set here, so they have to be given before this tween is played.
        dial.arrowRotation = Sleeping<RotationTween>(hand, 0.1f, _ => { });

        dial.spriteRing = root.Piece("face_brass", 0, 0, HudArt.DialSize, HudArt.DialSize, 5, "Burst");
        // Read after the piece is made, because the burst grows from its real size to 1.7 times
        // that while it fades over the same 0.5 s.
        var size = dial.spriteRing.Transform.LocalScale;
        dial.ringScale = Sleeping<ScaleTween>(dial.spriteRing.Object, 0.5f, t => (t.From, t.To) = (size, size * new Vector3(1.7f, 1.7f, 1)));
        dial.ringAlpha = Sleeping<AlphaTween>(dial.spriteRing.Object, 0.5f, t => t.From = 1);

        // Over the dial, which stays readable below it.
        var word = dial.Object.Child("Result").At(0, 92, -1).Scaled(0.62f, 0.62f).Child("Words");
        // The words hang on the dial's object and not on root, so they neither shrink nor turn
        // with the panel. Their parent holds the place and the 0.62 scale, which lets the tweens
        // use plain one and zero.
        dial.resultScale = Sleeping<ScaleTween>(word, 0.1f, t => t.From = t.To = Vector3.One);
        dial.resultPosition = Sleeping<PositionTween>(word, 0.05f, t => (t.From, t.To) = (Vector3.Zero, new(0, 7, 0)));
        (dial.spriteResult, dial.resultAlpha) = Word("Word", 6);
        (dial.spriteResultAdd, dial.resultAlphaAdd) = Word("Light", 7);
        (dial.spinSoundName, dial.fixSoundNames) = ("P_SE_Dial", [ButtonSounds.Yes, ButtonSounds.Yes, "P_SE_Gift_Ring"]);

        (Sprite, AlphaTween) Word(string name, int depth)
        {
            // Its picture is that of the player's language.
            var sprite = word.Child(name).Scaled(100, 40).With<Sprite>(s => s.Depth = depth);
            return (sprite, Sleeping<AlphaTween>(sprite.Object, 0.08f, t => t.From = 1));
        }
    }

    /// <summary>One sign for each skill; the chosen one is larger and in a balloon.</summary>
    static Template Choice<T>(string name, params string[] signs) where T : SkillSwitch => HudKit.Template(name, o =>
    {
        const float step = 58, small = 40, large = 52;
        var choice = o.With<T>();
        // The tail ends above the name.
        choice.adjustPos = above + new Vector3(0, -20, 0);
        // Half the width of the row and a border: three signs give 58 + 38 = 96, two give 29 + 38
        // = 67.
        choice.reach = new((signs.Length - 1) / 2f * step + 38, 42);
        var root = choice.rootObject = o.Child("Choice");
        var row = choice.symbolsRootObject = root.Child("Signs");
        choice.symbolObjects = [.. signs.Select((sign, i) =>
        {
            // Centres the row: three signs stand at -58, 0 and 58, two at -29 and 29. Dividing by
            // 2f matters, since whole numbers would put two signs at 0 and 58.
            var place = row.Child(sign).At((i - (signs.Length - 1) / 2f) * step, 0);
            // Both looks of a sign share one place, and the symbol below names them apart so that
            // the widget can swap them.
            var (chosen, other) = (place.Child("Chosen"), place.Child("Other"));
            chosen.Piece("speech_tail", 0, -36, 26, 30, 1);
            chosen.Long("speech", 0, 4, 68, 68, 0);
            chosen.Piece("choice_" + sign, 0, 4, large, large, 2);
            other.Piece("choice_" + sign, 0, 0, small, small, 2).Color = Kit.Rgb(0xB0A8B8);
            return new SkillSwitch.SkillSymbol
            {
                symbolIconName = "choice_" + sign, symbolIconBaseName = "face_none", symbolAddIconName = "choice_" + sign,
                balloonRootObject = chosen, baseRoot = other,
                balloonTweeners = [Sleeping<ScaleTween>(chosen, 0.15f, t =>
                    (t.From, t.To, t.Method) = (new(0.6f, 0.6f, 1), Vector3.One, TweenMethod.EaseOut))],
            };
        })];

        var large2 = choice.fixedRootObject = root.Child("Fixed").Off();
        choice.fixedBaseSprite = large2.Piece("face_brass", 0, 0, 92, 92, 1, "Plate");
        choice.fixedSymbolSpriteBase = large2.Piece("face_none", 0, 0, 84, 84, 0, "Base");
        // The first sign is only the starting picture, but it means that at least one name must be
        // passed; with none, signs[0] throws.
        choice.fixedSymbolSprite = large2.Piece("choice_" + signs[0], 0, 0, 62, 62, 2, "Sign");
        choice.fixedSymbolSpriteAdd = large2.Piece("choice_" + signs[0], 0, 0, 62, 62, 3, "Light");
        choice.selectedTweeners =
            [Sleeping<ScaleTween>(large2, 0.15f, t => (t.From, t.To, t.Method) = (new(0.5f, 0.5f, 1), Vector3.One, TweenMethod.EaseOut))];
        var light = choice.fixedSymbolSpriteAdd.Transform.LocalScale;
        choice.fixedTweeners =
        [
            Sleeping<AlphaTween>(choice.fixedSymbolSpriteAdd.Object, 0.35f, t => t.From = 0.9f),
            Sleeping<ScaleTween>(choice.fixedSymbolSpriteAdd.Object, 0.35f, t => (t.From, t.To) = (light, light * new Vector3(1.9f, 1.9f, 1))),
        ];
        // The light is left out because it has a fade of its own. That one lasts 0.35 s, while
        // these wait 0.25 s and then take 0.2 s, so the sign is still going when the light is
        // gone.
        choice.fixedDisableTweeners = [.. ((Sprite[])[choice.fixedBaseSprite, choice.fixedSymbolSpriteBase, choice.fixedSymbolSprite]).Select(part =>
            Sleeping<AlphaTween>(part.Object, 0.2f, t => (t.From, t.Delay) = (1, 0.25f)))];
        (choice.selectedSE.fileName, choice.fixedSE.fileName) = (ButtonSounds.Yes, "P_SE_Gift_Ring");
    });

    /// <summary>Plays when the widget says so.</summary>
    static T Sleeping<T>(SceneObject o, float seconds, Action<T> set) where T : Tweener => o.With<T>(tween =>
    {
        (tween.Duration, tween.Enabled) = (seconds, false);
        set(tween);
    });
}
