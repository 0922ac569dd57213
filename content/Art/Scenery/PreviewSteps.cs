using Vantoria.Content.Managers;
using Vantoria.Content.Packing;
using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;
using Vantoria.Game.Battle.Skills;
using Vantoria.Game.Battle.Stage;

namespace Vantoria.Content.Art.Scenery;

/// <summary>
/// Stages for skill previews, one for each companion and level. They differ only in their targets, but the game loads one for each.
/// </summary>
internal static class PreviewSteps
{
    const string Bundle = "P_PreViewStage";

    const int Levels = 5;

    /// <summary>The unit that shows a skill has its targets ahead. All of them stand about the middle of the picture, which is at 1.</summary>
    const float Shower = -2.6f;

    /// <summary>Place of a friend who takes part, and of one who has fallen: whoever wakes him has reeds in front of him.</summary>
    const float Beside = -1.3f, Fallen = -.4f;

    /// <summary>The princess and the companion that she kicks: both have to be visible.</summary>
    const float Kicker = -2.6f, Kicked = -1.2f;

    /// <summary>Companions whose tap in flight starts another skill than their later turns. In the preview they are kicked and tapped.</summary>
    static readonly string[] kicked = ["Bracken", "Flint", "Whizz", "Ribbons", "Penny Clay", "Tam of the Crane"];

    /// <summary>Whoever is healed, cheered or woken.</summary>
    public static UnitDef Friend => Units.All[0];

    /// <summary>What a skill does for the friend beside its owner.</summary>
    enum Help
    {
        None,
        Wakes,
        Heals,

        /// <summary>The friend's next blow tells the difference.</summary>
        Cheers,
    }

    /// <summary>Places of the targets: for a strike, a thrown object, and a long dash.</summary>
    static readonly float[] foes = [0, 1.5f, 3];

    /// <summary>With an enemy close by these skills would attack instead of reviving.</summary>
    static readonly float[] farFoes = [2.5f, 4];

    public static PackStep Step => new(Bundle, inputs =>
    {
        inputs.AddFiles("Art/Scenery", "*.cs");
        inputs.AddPainting();
        inputs.Add(string.Join(',', Units.All.Select(unit => $"{unit.Job} {FoeOf(unit).Id} {FriendOf(unit)} {IsKicked(unit)}")));
        inputs.AddStoredForms();
    }, outputs =>
    {
        var parts = new PlaceParts("Green", new Green());
        var bundle = new BundleWriter(Bundle);
        foreach (var unit in Units.All)
        {
            for (var level = 1; level <= Levels; level++)
            {
                var stage = Stage($"PreView{unit.Job}-{level}", parts, FoeOf(unit), FriendOf(unit), IsKicked(unit));
                stage.Prepare();
                bundle.Add(stage);
            }
        }
        outputs.Bundle(Bundle, bundle.ToBytes());
    });

    /// <summary>For skills that remove shields: an enemy with a shield.</summary>
    static EnemyDef FoeOf(UnitDef unit) => unit.Knacks.Contains(Wounds.TakesShields) ? Visitors.PracticeBag : Enemies.Mossling;

    static Help FriendOf(UnitDef unit) => unit.Knacks.Contains(Aids.WakesThem) ? Help.Wakes
        : unit.Pattern == SkillPattern.Heal ? Help.Heals
        : unit.Knacks.Any(knack => knack.IsForFriends) ? Help.Cheers : Help.None;

    /// <summary>Also whoever gives the place to another form after a tap.</summary>
    static bool IsKicked(UnitDef unit) => kicked.Contains(unit.Name.En) || unit.TurnsInto > 0 || unit.FormOf != null;

    static Template Stage(string name, PlaceParts parts, EnemyDef foe, Help help, bool isKicked) => Author.Template(name, root =>
    {
        parts.AddBackground(root.Child("Background"), 1, 0);
        var field = root.Child("Field");
        field.Child("Ground");
        field.Child("Shower").At(0, 0, isKicked ? Kicked : Shower).With<QorSkillPreViewPlayerPut>();
        if (isKicked)
        {
            field.Child("Kicker").At(0, 0, Kicker).With<QorSkillPreViewPrincessPut>(kick =>
            {
                kick.shotAngle = 50;
                kick.shotPower = 6;
                kick.tapSkillTime = .3f;
                kick.endWaitTime = 2.5f;
            });
        }
        foreach (var (i, place) in (help == Help.Wakes || isKicked ? farFoes : foes).Index())
            field.Child("Foe" + i).At(0, 0, place).With<QorPutEnemy2>(put => (put.popID, put.directEnemyId) = (i + 1, foe.Id));
        if (help != Help.None)
        {
            field.Child("Friend").At(0, 0, help == Help.Wakes ? Fallen : Beside).With<QorPutEnemy2>(put => (put.directEnemyId, put.directPutStatus) =
                (-Friend.Job, help == Help.Wakes ? QorPutEnemy2.DirectPutStatus.PlayerDead : QorPutEnemy2.DirectPutStatus.None));
        }
        var stage = PlaceRules.AddPreview(root, field);
        // What friends were given works when the turn ends, or with their own blow.
        (stage.runSkillPreViewEndTurnBuffPlayer, stage.runSkillPreView2ndAttack) = (true, help == Help.Cheers);
    });
}
