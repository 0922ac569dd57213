using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;
using Vantoria.Game.Screens.Equipment.Hub;
using Vantoria.Game.Ui.Rooms;
using static Vantoria.Game.Screens.Equipment.Hub.QorItemEquipUpGradeActhiveController;

namespace Vantoria.Content.Screens.Loft;

/// <summary>
/// The dressing loft. Its card describes the figure before the mirror; all other functions lie on panels that slide over it. They have files of
/// their own: <see cref="Template"/> hangs them up.
/// </summary>
internal static partial class DressingLoft
{
    /// <summary>Panels lie before the status, windows before every panel, and the fog before all windows.</summary>
    const float PanelZ = -60, WindowZ = -560, FogZ = -340;

    /// <summary>Depth in front of the beam.</summary>
    const float HelpZ = -1060;

    public static Template Template() => Author.Template(nameof(QorItemEquipUpgrade), o =>
    {
        var loft = o.With<QorItemEquipUpgrade>();
        var window = o.Child("Window");
        loft.WindowBase = window.With<QorWindowBase>();
        var room = Room.Open(window, RoomLook.DressingLoft, loft, nameof(loft.TapBack), isStageWide: true);
        (loft.BackButtonScr, loft.Gold, loft.Figure) = (room.Back, room.Counter("Gold", "ic_coin"), room.Figure().WithToys());
        var front = room.Front.At(0, 0, WindowZ);
        loft.HelpButton = room.Help(window.Edge("Help", AnchorSide.TopLeft).At(0, 0, HelpZ), 2);
        loft.Lessons = front.With<QorItemEquipUpGradeTutorialController>(lessons =>
        {
            lessons.EquipScene = loft;
            lessons.TutorialsArrow = front.Child("Finger").Finger();
        });
        loft.ActhiveController = o.With<QorItemEquipUpGradeActhiveController>();
        loft.ActhiveController.AllObject = new SceneObject?[(int)OBJECT_INDEX.HAMMER_BELT + 1];
        room.Card();
        Mirrors(room, loft);
        Sale(room, loft);
        loft.Grown = TrainingRoom.Growing(front.Child("Fog").At(0, 0, FogZ));

        Equipment(Panel(room, loft, OBJECT_INDEX.EQUIP_CHANGE), loft);
        Pets(Panel(room, loft, OBJECT_INDEX.PET_CHANGE), loft);
        Theatre(Panel(room, loft, OBJECT_INDEX.SKILL_UPGRADE), loft);
        Anvil(Panel(room, loft, OBJECT_INDEX.ITEM_UPGRADE, 2 * SheetZ), loft);
        HammerBelt(Panel(room, loft, OBJECT_INDEX.HAMMER_BELT, 2 * SheetZ), loft);
        Ways(Panel(room, loft, OBJECT_INDEX.PET_EVOLUTION, 2 * SheetZ), loft);
        Bowl(Panel(room, loft, OBJECT_INDEX.PET_UPGRADE, 2 * SheetZ), loft);
        EquipCheck(room, loft);
        Advice(Opens(front, loft, OBJECT_INDEX.RECOMMEND_CONFIRM), loft);
        o.SetLayerTree((int)Layer.UI2D);
        loft.SkillUpGrade!.LiftCurtain();
    });

    static void Theatre(Room room, QorItemEquipUpgrade loft)
    {
        loft.SkillUpGrade = room.Theatre<QorItemEquipSkillUpGrade>(room.Desk.Transform.Parent!.Object);
        loft.SkillUpGrade.EquipScene = loft;
    }

    /// <summary>The note about running discounts, over the number of the deck.</summary>
    static void Sale(Room room, QorItemEquipUpgrade loft)
    {
        var o = room.Stage.Child("Sale").At(0, 0, -10).Both(DeckLying.X, DeckLying.Y - 4, DeckUpright.X, DeckUpright.Y - 4);
        var note = loft.SupporterEicker = o.With<QorItemEquipUpgradeSupporterTicker>();
        note.TickerLabel = o.Note("Note", "", 158, lines: 3, tilt: 3);
        note.TickerRoot = note.TickerLabel.Transform.Parent!.Object;
    }

    /// <summary>A card of its own over the status. The panel's component stands on the object that the loft knows by the index.</summary>
    /// <param name="before">Z in front of the panels that stay open below it.</param>
    static Room Panel(Room room, QorItemEquipUpgrade loft, OBJECT_INDEX index, float before = 0)
    {
        var panel = Opens(room.Desk, loft, index).At(0, 0, PanelZ + before);
        var body = panel.Child("Body");
        panel.With<LoftSlide>(slide => (slide.Tween, slide.Covered) = (body.WaitsBelow(), [Below("mat"), Below("sheet")]));
        var own = room with { Desk = body };
        own.Card();
        return own;

        Sprite Below(string cloth) => room.Desk.Transform.Find(cloth)!.Object.Get<Sprite>()!;
    }

    /// <summary>Something that is off until a panel switches it on.</summary>
    static SceneObject Opens(SceneObject o, QorItemEquipUpgrade loft, OBJECT_INDEX index) =>
        loft.ActhiveController.AllObject[(int)index] = o.Child(index.ToString()).Off();
}
