using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Managers;
using Vantoria.Content.Rooms;
using Vantoria.Content.World;

namespace Vantoria.Content.Screens.Map;

/// <summary>The strip of isles that the player drags: each with its ground, its name and its stages.</summary>
internal static partial class IsleMap
{
    /// <summary>The isles are painted a little too large for the space between them.</summary>
    const float Size = 0.94f;

    /// <summary>How large the map is on a screen held sideways and upright: an isle fills it.</summary>
    public const float Sideways = 0.87f, Upright = 0.6f;

    /// <summary>An isle is seen steeply on a screen held upright, so much higher than on one that lies.</summary>
    const float Steep = 1.5f;

    /// <summary>How large the party is on the map, and where its middle is, seen from where it stands.</summary>
    public const float PartySize = 0.52f;

    static readonly Vector2 PartyMiddle = new(28, 42);

    /// <summary>Height of the sign with the isle's name.</summary>
    const float SignHeight = 312;

    /// <summary>Depths; distant parts are drawn first.</summary>
    const float SkyZ = 900, CloudZ = 700, BridgeZ = 500, GroundZ = 400, StageZ = -10, FrontCloudZ = -600;

    /// <param name="marks">Atlas with all small sprites.</param>
    /// <param name="isles">Paintings of the isles.</param>
    public static Template Template(string name, Atlas marks, Texture[] isles) => Author.Template(name, o =>
    {
        var map = o.With<QorStageIconBase>();
        map.BasePanel = o.With<Panel>();
        (map.EraseColor, map.DrawColor) = (0.5f, 1);
        o.With<PositionTween>(slide => (slide.Method, slide.Enabled) = (TweenMethod.EaseOut, false));
        map.EventBase = o.Child("Events");

        o.Child("Sky").At(0, 0, SkyZ).With<MapSky>().Object.Child("Picture").Scaled(3400, 2222)
            .With<Sprite>(sky => (sky.Atlas, sky.SpriteName) = (new() { Name = "map_sky" }, "map_sky"));
        foreach (var area in Stages.Areas)
            Area(o.Child("Area" + area.Id).At(QorStageIconBase.Pitch * (area.Id - 1), QorStageIconBase.RowHeight), map, area,
                isles[area.Id - 1], marks);
        map.Burst = RevealParts.Scraps(o.Child("Burst"), scraps => RevealParts.Bursts(scraps, 20, 26, 330));
        SearchPoints(o, map);
        o.SetLayerTree((int)Layer.UI2D);
    });

    static void Area(SceneObject o, QorStageIconBase map, AreaDef area, Texture painting, Atlas marks)
    {
        map.AreaTrans.Add(o);
        var shown = o.With<QorAreaIconController>();
        (shown.AreaNO, shown.Center) = (area.Id, o.Child("Center").Transform);
        var sounds = shown.Center.Object.With<QorSkillManager2>();
        map.SkillManager.Add(sounds);
        map.AreaIconController.Add(shown);

        var ground = Ground(o, painting);
        var sheet = ground.Get<MeshRenderer>()!;
        map.AreaMatrrial.Add(new() { Matrrial = [sheet] });
        shown.Model = ground;

        if (area.Id < Stages.Areas.Length)
            o.Mark(marks, "bridge", QorStageIconBase.Pitch / 2, -30, 220, 68).Object.At(QorStageIconBase.Pitch / 2, -30, BridgeZ);
        Clouds(o, marks, area.Id);
        map.AreaLife.Add(Life(o, marks, MapIsle.All[area.Id - 1].Life, area.Id));
        var sign = Sign(o, marks, area.Name, StageRows.NameTexts + area.Id, SignHeight);

        var stages = o.Child("Stages").At(0, 0, StageZ);
        var isle = MapIsle.All[area.Id - 1];
        foreach (var stage in Stages.All.Where(stage => stage.Area == area.Id))
        {
            var icon = stages.Child("StageIcon" + stage.Id)
                .OnIsle(isle.Way[stage.Number - 1] * Size).With<QorStageIcon>();
            Stage(icon.Object, icon, stage, marks, map, nameof(map.PressScreen), nameof(map.TapStageButton));
            icon.StageNumber = icon.Object.Text("Number", stage.Number.ToString(), 0, (stage.Boss != null ? 50 : 39) + 2, 24, Ink.White);
            var camp = CampAt(isle, stage.Number - 1);
            icon.StandPoint = icon.Object.Child("StandPoint").At(camp.X - PartyMiddle.X, QorStageIconBase.RowHeight + camp.Y - PartyMiddle.Y);
            (icon.AreaIconController, icon.SkillManager) = (shown, sounds);
            map.mStageIcon.Add(icon);
            shown.NormalAreaStageIcon.Add(icon);
        }
        if (area.Id == 1)
            Raid(stages, map, shown, marks);
        if (Array.Find(Ships.All, ship => ship.Stage.Id == area.Id * 100 + Ships.MapleBoat) is { } maple)
            MapleBerth(o, map, maple.Stage.Id, marks);
        shown.EventStageIcon = shown.NormalAreaStageIcon[0];
        shown.ObjectList = [stages.Transform, sign.Transform];
    }

    static SceneObject Ground(SceneObject o, Texture painting)
    {
        var ground = o.Child("Isle").At(0, 0, GroundZ).AsHighAsIsle(MapIsle.Width * Size, MapIsle.Height * Size);
        ground.With<MeshHolder>(holder => holder.SharedMesh = FadeCover.Quad);
        ground.With<MeshRenderer>(renderer => renderer.SharedMaterial =
            new Material(Shader.Find("Effect/Blend")!) { Name = painting.Name, MainTexture = painting });
        return ground;
    }

    static SceneObject Sign(SceneObject o, Atlas marks, Words name, int text, float y)
    {
        var sign = o.Child("Sign").At(0, y, StageZ).Both(0, y, 0, y * Steep - 10, 1.4f);
        sign.Mark(marks, "sign", 0, 0, 380, 80);
        sign.Text("Name", name.Ja, 0, 2, 30, Ink.White, 266).Object.With<QorTextController>(words =>
            (words.TextID, words.Label) = (text, words.Object.Get<Label>()!));
        return sign;
    }

    /// <summary>Something on an isle's sign, beside its name.</summary>
    internal static SceneObject OnSign(SceneObject thing, float x, float uprightX) =>
        thing.At(0, 0, StageZ - 10).Both(x, SignHeight, uprightX, SignHeight * Steep - 10, 1.4f);

    /// <summary>The button of a stage, with marks for the player's progress.</summary>
    static void Stage(SceneObject o, QorStageIcon icon, StageDef stage, Atlas marks, Component target, string press, string tap)
    {
        var isBoss = stage.Boss != null;
        var size = isBoss ? 100 : 78;
        (icon.StageID, icon.OpenSprite, icon.DoneSprite) = (stage.Id, isBoss ? "stage_boss" : "stage_open", isBoss ? "stage_boss" : "stage_done");

        var light = o.Mark(marks, "light", 0, 0, 140, 140, depth: 0);
        (light.Color, icon.Goal) = (Kit.Rgb(0xFFF6B8) with { A = .8f }, light.Object);
        light.Pulse().Enabled = true;
        icon.Closed = o.Child("Closed", closed =>
        {
            closed.Mark(marks, "stage_closed", 0, 0, size, size);
            closed.Mark(marks, "lock", size * .28f, -size * .24f, 30, 30, depth: 2);
        });
        var picture = o.Mark(marks, icon.OpenSprite, 0, 0, size, size, name: "Image");
        icon.ImageBase = picture.Object;
        icon.ImageBaseScale = picture.Object.Grows(new(0.001f), new(size, size, 1), 0.4f, TweenMethod.BounceIn);
        icon.Stars = [.. Enumerable.Range(-1, 3)
            .Select(i => o.Mark(marks, "star_empty", i * 21, -size * .5f - (i == 0 ? 5 : 1), 26, 26, depth: 2, name: "Star" + i))];

        var touch = o.Child(stage.Id + "Button").At(0, 0, -1);
        icon.bCollider = touch.Touch(size + 8, size + 8, target, press, ButtonTrigger.OnPress);
        touch.Hear(ButtonTrigger.OnRelease, target, tap);
    }

    /// <summary>Beside a stage on firm ground, where the party hides no other stage.</summary>
    /// <param name="words">How high over its stage each is read, and half of its width; none where stages have numbers.</param>
    /// <param name="sleeper">Sits on the isle beside a stage, and is to be seen.</param>
    /// <returns>The middle of the party, seen from the stage.</returns>
    static Vector2 CampAt(MapIsle isle, int stage, (Vector2 Stage, float Over, float Half)[]? words = null,
        (Vector2 Stage, Vector2 Beside)? sleeper = null)
    {
        // Between stages and words there is little room.
        var directions = words != null ? 32 : 16;
        // How much higher and wider words are than a number.
        var more = words != null ? 16 : 0;
        float[] rings = words != null ? [1, 1.2f, 1.4f] : [1];
        // The party is as good as a box: it stands on one around the stage, its number and its stars.
        const float width = 114, height = 106, corner = 1.25f;
        // The stars of a boss hang lower than any others.
        var below = words != null ? height : 118;
        // Nobody stands in the air: neither the pet on one side nor the player on the other.
        Vector2[] feet = [new(-58, -12), new(0, -52), new(52, -22)];
        var here = isle.Way[stage];
        return Enumerable.Range(0, directions).Select(i => MathF.Tau * i / directions)
            .Select(turn => new Vector2(MathF.Cos(turn), MathF.Sin(turn)) * corner)
            .Select(way => Vector2.Clamp(way, -Vector2.One, Vector2.One) * new Vector2(width + more, way.Y > 0 ? height + more : below))
            // Near the stage, if it can be.
            .SelectMany(camp => rings.Select(ring => (Camp: camp * ring, Room: Room(camp * ring) - 100 * ring))).MaxBy(camp => camp.Room).Camp;

        float Room(Vector2 camp)
        {
            var others = isle.Way.Where((_, i) => i != stage).Min(words != null ? Far : other => Math.Min(Far(other), FarFromShip(other)));
            if (sleeper is { } one)
                others = Math.Min(others, Far(one.Stage + one.Beside));
            // Held upright, the screen ends beside the isle.
            var outside = Math.Max(Math.Abs((here + camp).X) - 440, 0);
            // The way to the next stage is to be seen, too.
            var road = Enumerable.Range(1, isle.Way.Length - 1).Min(i => FarFrom(isle.Way[i - 1], isle.Way[i], here + camp));
            var hidden = words == null ? 0 : Math.Max(Hidden(words, camp, steep: 1, letters: 1), Hidden(words, camp, Steep, letters: 1.4f));
            var ground = Math.Min(feet.Min(foot => -isle.Land.At(here + camp + foot)), 40);
            return Math.Min(others, 130) + Math.Min(road, 80) * 1.6f + ground * (words == null ? 1.5f : ground < 0 ? 12 : 4)
                - outside * 2 - hidden * 12;

            float Far(Vector2 other) => ((here + camp - other) / new Vector2(1.1f, 1)).Length();

            // It lies over a stage of an isle, is smaller than that, and would hide the party.
            float FarFromShip(Vector2 other) => Far(other + new Vector2(0, 95)) + 35;
        }

        // By how much the party stands in front of something that is to be read or tapped.
        float Hidden((Vector2 Stage, float Over, float Half)[] words, Vector2 camp, float steep, float letters)
        {
            // Half of the party and some air, with half of a word or of a stage and its stars.
            const float wide = 74 + 16, high = 58 + 3;
            Vector2 overStages = new(wide + 36, high + 38);
            var party = On(here) + camp;
            // Words are low: little of their height makes them unreadable.
            return isle.Way.Select(On).Concat(sleeper is { } one ? [On(one.Stage) + one.Beside] : [])
                .Select(other => overStages - Vector2.Abs(party - other))
                .Concat(words.Select(word => (new Vector2(wide + word.Half * letters, high + 12 * letters)
                    - Vector2.Abs(party - On(word.Stage) - new Vector2(0, word.Over))) * new Vector2(1, 3)))
                .Max(part => Math.Max(Math.Min(part.X, part.Y), 0));

            Vector2 On(Vector2 place) => place with { Y = place.Y * steep };
        }

        static float FarFrom(Vector2 from, Vector2 to, Vector2 point)
        {
            var way = to - from;
            return (point - from - way * Math.Clamp(Vector2.Dot(point - from, way) / way.LengthSquared(), 0, 1)).Length();
        }
    }

    /// <summary>They drift past the isle, some behind it and a few before it.</summary>
    static void Clouds(SceneObject o, Atlas marks, int seed)
    {
        var random = new RandState(seed);
        for (var i = 0; i < 5; i++)
        {
            var isInFront = i == 4;
            var cloud = o.Child("Cloud" + i).At(random.Range(-560f, 560f), isInFront ? -330 : random.Range(-300f, 330f),
                isInFront ? FrontCloudZ : CloudZ);
            var size = random.Range(.7f, 1.3f) * (isInFront ? 1.5f : 1);
            cloud.Mark(marks, "cloud", 0, 0, 320 * size, 160 * size).Alpha = isInFront ? .85f : .7f;
            cloud.With<PositionTween>(drift =>
            {
                drift.From = cloud.Transform.LocalPosition - new Vector3(random.Range(40f, 90f), 0, 0);
                drift.To = cloud.Transform.LocalPosition + new Vector3(random.Range(40f, 90f), 0, 0);
                (drift.Duration, drift.Style, drift.Method) = (random.Range(14f, 26f), TweenStyle.PingPong, TweenMethod.EaseInOut);
            });
        }
    }

    static SceneObject OnIsle(this SceneObject o, Vector2 place) => o.Both(place.X, place.Y, place.X, place.Y * Steep);

    static SceneObject AsHighAsIsle(this SceneObject o, float width, float height)
    {
        o.With<QorScreenRotationStretch>(fit =>
        {
            fit.scaleStretch = true;
            fit.scaleH = new(width, height, 1);
            fit.scaleV = new(width, height * Steep, 1);
        });
        return o.Scaled(width, height);
    }

    static Sprite Mark(this SceneObject o, Atlas marks, string sprite, float x, float y, float w, float h, int depth = 1, string? name = null) =>
        o.Child(name ?? sprite).At(x, y).Scaled(w, h).With<Sprite>(s => (s.Atlas, s.SpriteName, s.Depth) = (marks, sprite, depth));
}
