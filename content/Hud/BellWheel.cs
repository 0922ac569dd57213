using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Screens;

namespace Vantoria.Content.Hud;

/// <summary>The bell wheel in the upper left corner, on which the player chooses the next companion to kick.</summary>
internal static class BellWheel
{
    /// <summary>From the hub to the faces, and their sizes on the rim and at the diagonal.</summary>
    const float Rim = 159, Small = 59, Large = 85;

    const float Painted = 80;

    public static void Build(SceneObject screen)
    {
        var wheel = screen.Edge("WheelEdge", AnchorSide.TopLeft).Child("Wheel").With<QorBattleRouletteGUI>();
        var o = wheel.Object;
        wheel.startPos = new(-420, 300, 0);
        wheel.panelTween = o.Slides(wheel.startPos, Vector3.Zero, 0.25f);
        wheel.forLongDisplaySprite = o.Bare<Sprite>("wheel", 0, 0, 226, 226, 0, "Back");
        wheel.forLongDisplaySprite.Pivot = Pivot.TopLeft;
        wheel.rouletteCollider = o.Child("TouchArea").With<SphereCollider>(area => area.Radius = 208);

        // The selection point is the direction to the right of the hub; turned like this it lies on the diagonal.
        wheel.roulette = o.Child("Tilt").Turned(0, 0, -45).Child("Turning");
        wheel.roulette.Bare<Sprite>("wheel_felt", 0, 0, 247, 247, 1);
        o.Bare<Sprite>("bell", 34, -34, 92, 92);
        (wheel.iconLength, wheel.iconIntervalAngle) = (Rim, 20);
        (wheel.iconSize, wheel.selectIconScale) = (Small / Painted, Large / Small);
        (wheel.adjustSpeed, wheel.flickSpeed) = (9, 500);
        (wheel.setSoundAssetPath, wheel.setSoundVolume) = ("P_SE_Bounce_Wood_1", .4f);
        wheel.iconTemplate = Face();
        Graphs(screen.Edge("GraphEdge", AnchorSide.TopLeft), wheel);

        var plate = o.Child("Chosen").At(358, -128);
        plate.Piece("name_plate", 0, 0, 268, 46);
        wheel.nameLabel = plate.Text("Name", "", -112, 1, 26, Ink.Title, pivot: Pivot.Left);
        wheel.lvLabel = plate.Text("Level", "", 112, 0, 18, Ink.White, pivot: Pivot.Right);
        plate.Long("skill_bed", -58, -35, 100, 28);
        wheel.SkillIcon = plate.Bare<Sprite>("sign_light", -86, -35, 26, 26, 3, "SkillSign");
        wheel.SkillLevel = plate.Text("SkillLevel", "", -68, -34, 17, Ink.White, pivot: Pivot.Left);
    }

    /// <summary>In the wheel's place while a member is pulled: his name and strengths, and which attribute beats which.</summary>
    static void Graphs(SceneObject corner, QorBattleRouletteGUI wheel)
    {
        // Farther than the lists reach on an upright screen.
        const float outside = 620;
        var member = corner.Child("Member").At(70, -70);
        wheel.memberCharacteristicGraph = member.SlideIn(-outside, 0, 0.2f);
        member.At(70 - outside, -70);
        wheel.CharacteristicIcon = member.Child("Face").Scaled(1.2f, 1.2f).With<QorBattleRouletteIcon>(FillFace);
        // Below the chosen face, over those that wait; upright the gauge lies there, and six of them just have room beside the face.
        Vector3 upright = new(.84f, .84f, 1);
        wheel.CharacteristicInfoPrafab = TraitParts.List;
        (wheel.CharacteristicInfoRoot, wheel.CharacteristicPlusRoot) =
            (member.Child("Traits").At(14, -84).Scaled(.9f, .9f).Upright(new(260, 42, 0), upright),
                member.Child("LaterTraits").At(154, -84).Scaled(.9f, .9f).Upright(new(400, 42, 0), upright));

        // Small enough for the room between the face and the one at the end of a boss's gauge.
        var graph = corner.Child("Attributes").At(181, -70).Scaled(.84f, .84f);
        wheel.attributeGraph = graph.SlideIn(-outside, 0, 0.2f);
        graph.At(181 - outside, -70);
        (wheel.AttributePanel, wheel.ElementHikariPanel) = AttributeGraph.Fill(graph);
    }

    static Template Face() => HudKit.Template("WheelFace", o => o.With<QorBattleRouletteIcon>(FillFace));

    static void FillFace(QorBattleRouletteIcon icon)
    {
        var o = icon.Object;
        o.Piece("face_none", 0, 0, Painted, Painted, 3, "Back");
        icon.iconSprite = o.Bare<Sprite>("", 0, 0, 66, 66, 4, "Face");
        icon.ownFrame = o.Piece("face_brass", 0, 0, 92, 92, 5, "Own").Object.Off();
        icon.friendFrame = o.Piece("face_water", 0, 0, Painted, Painted, 3, "Friend").Object.Off();
        icon.iconAttribute = o.Piece("sign_wood", 27, -27, 24, 24, 6, "Attribute");
        (icon.baseColor, icon.dyingColor, icon.dyingColorSpeed) = (Color.White, Kit.Rgb(0xFF7A70), 0.4f);
        icon.atlas01 = icon.atlas02 = HudKit.Art;
        icon.shotWaitingObject = o.Child("Waiting").At(0, 8).Off();
        icon.shotWaitingObject.Bare<Sprite>("ready", 0, 0, 48, 48, 7);
        icon.labelShotWaitCount = icon.shotWaitingObject.Text("Turns", "", 0, 1, 24, Ink.White);
        icon.labelShotWaitCount.Depth = 8;
    }
}
