using Vantoria.Content.Managers;
using Vantoria.Content.Packing;
using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;
using Vantoria.Game.Battle.Skills;
using Vantoria.Game.Battle.Stage;

namespace Vantoria.Content.Art.Scenery;

/// <summary>The stages on which skills are shown, one for each companion and level. They differ only in who is struck there, but the game asks for each.</summary>
internal static class PreviewSteps
{
    const string Bundle = "P_PreViewStage";

    const int Levels = 5;

    /// <summary>Seen from the middle: whoever shows a skill has it ahead of him.</summary>
    const float Shower = -3.2f;

    /// <summary>Near enough for a blow, for something thrown, and for what runs far.</summary>
    static readonly float[] foes = [-0.6f, 1.2f, 3];

    public static PackStep Step => new(Bundle, inputs =>
    {
        inputs.AddFiles("Art/Scenery", "*.cs");
        inputs.AddPainting();
        inputs.Add(string.Join(',', Units.All.Select(unit => $"{unit.Job} {FoeOf(unit).Id}")));
        inputs.AddStoredForms();
    }, outputs =>
    {
        var parts = new PlaceParts("Green", new Green());
        var bundle = new BundleWriter(Bundle);
        foreach (var unit in Units.All)
        {
            for (var level = 1; level <= Levels; level++)
            {
                var stage = Stage($"PreView{unit.Job}-{level}", parts, FoeOf(unit));
                stage.Prepare();
                bundle.Add(stage);
            }
        }
        outputs.Bundle(Bundle, bundle.ToBytes());
    });

    /// <summary>Whoever takes shields away needs somebody who has one.</summary>
    static EnemyDef FoeOf(UnitDef unit) => unit.Knacks.Contains(Wounds.TakesShields) ? Visitors.PracticeBag : Enemies.Mossling;

    static Template Stage(string name, PlaceParts parts, EnemyDef foe) => Author.Template(name, root =>
    {
        parts.AddBackground(root.Child("Background"), 1, 0);
        var field = root.Child("Field");
        field.Child("Ground");
        field.Child("Shower").At(0, 0, Shower).With<QorSkillPreViewPlayerPut>();
        for (var i = 0; i < foes.Length; i++)
            field.Child("Foe" + i).At(0, 0, foes[i]).With<QorPutEnemy2>(put => (put.popID, put.directEnemyId) = (i + 1, foe.Id));
        PlaceRules.AddPreview(root, field);
    });
}
