using Vantoria.Content.Art.Pictures;
using Vantoria.Content.World;

namespace Vantoria.Content.Screens.Map;

// Isles that come and go: the map loads each one by itself and hangs it beside the first area.
internal static partial class IsleMap
{
    /// <summary>Beyond the only stage, so that its way is free; the label of its time hangs over the party.</summary>
    internal static readonly Vector2 Camp = new(112, 8);

    const float ModelSize = 200;

    /// <summary>Numbers of the buttons of isles that list stages of a kind, by the stage that has the isle.</summary>
    static readonly Dictionary<StageDef, int> lists = new()
    {
        [Stages.SevenHooks] = 888888, [NotchStages.Doorframe] = 55555, [MirrorStages.Mirror] = 777777, [TallTales.Stump] = 666666,
    };

    /// <summary>Its first stage has a name of its own.</summary>
    static readonly (Words Name, int Text) mirror = (("The Tall Mirror", "大きくなる鏡"), 2002188);

    /// <param name="isGuide">A figure explains these isles.</param>
    /// <param name="isHouse">The isle leads to a house and not to a battle.</param>
    public static Template Event(StageDef stage, MapIsle isle, Texture painting, Atlas marks, bool isGuide, bool isHouse = false) =>
        Author.Template("EventStage_" + stage.Id, o =>
        {
            var icon = o.With<QorStageIcon>();
            var shown = icon.AreaIconController = o.With<QorAreaIconController>();
            (shown.isEvent, shown.Center, shown.EventStageIcon) = (true, o.Transform, icon);

            // The strip carries its areas higher than these icons.
            var body = o.Child("Body").At(0, QorStageIconBase.RowHeight);
            Ground(body, painting);
            Clouds(body, marks, stage.Id);
            Life(body, marks, isle.Life, stage.Id);
            var (name, text) = stage == MirrorStages.Mirror ? mirror : (stage.Name, StageRows.NameTexts + stage.Id);
            var sign = Sign(body, marks, name, text, SignHeight);
            if (isGuide)
            {
                var guide = sign.Child("Guide").At(-236, 0, -1);
                guide.Mark(marks, "stage_event", 0, 0, 82, 82);
                guide.Text("Sign", "?", 0, 1, 32, Ink.White);
                guide.Touch(76, 76, icon, nameof(icon.TapGuideButton)).Yields();
            }
            var place = isle.Way[^1] * Size;
            Stage(body.Child("Stage").At(0, 0, StageZ).OnIsle(place), icon, stage, marks, icon, nameof(icon.PressScreen),
                isHouse ? nameof(icon.TapCasinoStageButton) : nameof(icon.TapEventStageButton));
            if (stage == Stages.Turnstile)
            {
                // The stage was paid, and its time runs.
                icon.CoinDungeonEventMark = body.Child("Paid").At(0, 0, StageZ - 10).OnIsle(place + new Vector2(40, 40)).Off();
                icon.CoinDungeonEventMark.Mark(marks, "stage_event", 0, 0, 44, 44);
                icon.CoinDungeonEventMark.Text("Sign", "!", 0, 1, 26, Ink.White);
            }
            icon.ItemInfoTra = body.Child("Board").At(-214, 96, StageZ - 20).Transform;
            icon.LimitRankingTrans = body.Child("Contest").At(-248, -96, StageZ - 20).Transform;
            icon.URLButtonTrans = body.Child("ContestPage").At(-168, -130, StageZ - 20).Transform;
            var isList = stage.Waves.Length == 0 || lists.ContainsKey(stage);
            if (lists.TryGetValue(stage, out var button))
                icon.bCollider.Object.Name = button + "Button";
            if (stage == Stages.SevenHooks)
                icon.EventModelBase = body.Child("Weathercock").At(-20, 150, StageZ);
            if (isList)
            {
                foreach (var star in icon.Stars)
                    star.Object.Off();
                icon.Stars = [];
            }
            var camp = place + Camp - PartyMiddle;
            icon.StandPoint = o.Child("StandPoint").Both(camp.X, camp.Y + QorStageIconBase.RowHeight, camp.X,
                camp.Y + place.Y * (Steep - 1) + QorStageIconBase.RowHeight);
            shown.ObjectList = [body.Transform];
            o.SetLayerTree((int)Layer.UI2D);
        });

    /// <summary>In the size of all models on isles, which the map makes larger.</summary>
    public static Template Weathercock(Atlas marks) => Author.Template("Weathercock", o =>
    {
        var vane = o.Child("Vane").Scaled(1 / ModelSize, 1 / ModelSize, 1);
        vane.Mark(marks, "pole", 0, 0, 14, 76);
        var bird = vane.Child("Turning").At(0, 46);
        bird.Mark(marks, "bird", 0, 0, 66, 40, depth: 1);
        bird.Swings(20, 3.1f);
        o.SetLayerTree((int)Layer.UI2D);
    });
}
