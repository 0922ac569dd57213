/*
 * Fills the panels for feeding and for evolving a pet. Bowl and Ways need the room that Panel
 * returns: its Desk is the sliding body, and the parent of that body is the object the loft
 * switches by index, which is where their components go. Both also leave the component in a field
 * of the loft. Way is the template from which the list of Ways makes its rows.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;
using Vantoria.Game.Screens.Pets;
using static Vantoria.Content.Screens.Bells.RevealParts;

namespace Vantoria.Content.Screens.Loft;

// Feeding and evolution of pets.
internal static partial class DressingLoft
{
    static void Bowl(Room room, QorItemEquipUpgrade loft)
    {
        var panel = loft.PetUpGrade = room.Desk.Transform.Parent!.Object.With<QorPetUpGrade>();
        panel.upgradePerformPrefab = UpgradeShow.Template;
        room.WhoGetsIt(panel);
        Materials(room, loft, panel, ("Feed it", "食べさせる"));

        // The meal hangs on the stage, not in the panel's body, so the tween of the body does not
        // carry it. It starts switched off.
        var meal = room.Stage.Child("Meal").Off();
        var bowl = meal.Child("Bowl").At(74, 22, -260);
        bowl.Bit("shade", 0, -14, 110, 30, 0);
        bowl.Bit("bowl", 0, 0, 96, 50, 2);
        panel.Meal = meal.With<PetMeal>(it =>
        {
            (it.EquipScene, it.From, it.To) = (loft, new(330, 210, -300), new(74, 40, -300));
            it.Food = meal.Child("Food").Scaled(.6f, .6f).With<IconPlace>();
            it.dropSound = "P_SE_Bounce_Felt_1";
            it.biteSound = "P_SE_Bounce_Wood_1";
            it.levelSound = "P_SE_LevelUp";
            it.greatSound = "P_SE_Draw_Cord_4";
            // GreatPlace holds the position and its child Great the animation, so the two stay
            // apart.
            var great = meal.Child("GreatPlace").At(0, 250, -320).Child("Great");
            great.Box("ribbon", 0, 0, 300, 64);
            great.Text("Text", ("It loves this!", "大よろこび！"), 0, 5, 27, Ink.Title, 230);
            it.Great = great.PopIn(.3f);
        });
    }

    static void Ways(Room room, QorItemEquipUpgrade loft)
    {
        // A row's tray is 184 high, so a pitch of 196 leaves 12 between neighbours. Change both
        // together.
        const float pitch = 196;
        var panel = loft.PetEvelution = room.Desk.Transform.Parent!.Object.With<QorPetEvelution>();
        (panel.EquipScene, panel.EvolutionEffectPrefab, panel.newItemGetPrefab) = (loft, EvolutionShow.Template, RevealScreen.Template);
        panel.List = room.Rows("Ways", 12, 12, pitch);
        panel.List.RowTemplate = Way;
    }

    static Template Way { get; } = BattleWindows.Piece("P_PetWay", o =>
    {
        // Positions count from the middle of the row: 60 - half lies 60 from the left edge, half -
        // 118 lies 118 from the right. The name starts at 124 and is w - 140 wide, so it ends 16
        // before the right edge.
        const float w = Room.Inner - 24, half = w / 2;
        var way = o.With<QorPetEvolutionMenu>();
        o.Sheet("tray", 0, 0, w, 184, -6);
        way.ItemIcon = o.Child("Pet").At(60 - half, 28).With<IconPlace>();
        way.PetName = o.Text("Name", "", 124 - half, 62, 26, width: w - 140, pivot: Pivot.Left);
        o.Text("AttackCaption", ("Attack", "攻撃"), 124 - half, 30, 19, Ink.Soft, 76, pivot: Pivot.Left);
        way.AtkLabel = o.Text("Attack", "", 270 - half, 30, 21, Ink.Body, 70, pivot: Pivot.Right);
        o.Text("HealthCaption", "HP", 300 - half, 30, 19, Ink.Soft, 40, pivot: Pivot.Left);
        way.HPLabel = o.Text("Health", "", 410 - half, 30, 21, Ink.Body, 80, pivot: Pivot.Right);
        way.PetSkillName = o.Text("Skill", "", 124 - half, 0, 19, Ink.Soft, w - 140, pivot: Pivot.Left);
        way.ItemIcon2 = o.Child("Material").At(150 - half, -50).Scaled(.62f, .62f).With<IconPlace>();
        way.ItemNum = o.Text("Needed", "", 186 - half, -50, 26, Ink.Body, 80, pivot: Pivot.Left);
        // The handler belongs to this row's own component, so a tap reaches the evolution shown in
        // that row.
        way.EvolutionButton = o.Pay("Evolve", Look.Go, ("Evolve", "進化する"), half - 118, -46, 210, "ic_coin", 1, 1, way,
            nameof(way.TapEvolutionButton), 68);
    });
}
