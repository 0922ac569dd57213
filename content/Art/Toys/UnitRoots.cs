using Vantoria.Content.Art.Scenery;
using Vantoria.Content.Managers;
using Vantoria.Content.Packing;
using Vantoria.Content.Skills;
using Vantoria.Content.World;
using PrincessType = Vantoria.Game.Battle.Units.Princess.QorPrincessBattleController2.PrincessType;

namespace Vantoria.Content.Art.Toys;

/// <summary>The objects at the top of all units: companions, the bell-warden, enemies and pets.</summary>
internal static class UnitRoots
{
    public const string Presets = QorAvatarManager.PresetPath;

    /// <summary>Units whose body and dress are loaded later, by the names that the game requests.</summary>
    static readonly string[] empty =
    [
        Fighters.CommonPreset, "PresetPrincess", "PresetPrincessEmpty", "PresetPrincess_Casino", "PresetPrincess_PreView",
    ];

    /// <summary>Adds the parts that every unit has besides its body: components for skills, hits and targets.</summary>
    /// <param name="addBody">Null for a unit that gets its body later.</param>
    /// <param name="fights">Adds the unit's class and its settings.</param>
    /// <param name="who">For units with a second form.</param>
    public static Template Make(string name, Action<SceneObject>? addBody = null, Action<SceneObject>? fights = null, UnitDef? who = null) =>
        Author.Template(name, unit =>
        {
            fights?.Invoke(unit);
            if (addBody != null)
                unit.Child("Body", addBody);
            // Either form may be the one that comes into battle: the tools of both are found.
            var other = who?.TurnsInto > 0 ? who.TurnsInto : who?.FormOf?.Job ?? 0;
            if (other > 0)
                unit.With<QorTransformAvatar>(form => (form.transformAvatarJob, form.copyAtkHpFromOwner, form.copyBuffFromOwnerSetting) =
                    (other, true, QorTransformAvatar.CopyBuffFromOwnerSetting.All));
            else
                unit.With<QorAvatar>();
        });

    public static PackStep PresetStep => new(Presets, inputs =>
    {
        ToyParts.AddCode(inputs);
        inputs.AddFile("Managers/Shots.cs");
        inputs.AddFile("Skills/BattleEffects.cs");
        inputs.AddFile("Skills/DressCall.cs");
        inputs.AddFile("Skills/Endings.Strikers.cs");
        inputs.AddFiles("Skills/Knacks", "*.cs");
        inputs.AddFiles("Skills/Crafts", "*.cs");
        inputs.AddFile("Skills/RoleSkills.cs");
        inputs.AddFile("Skills/SkillThings.cs");
        inputs.AddFile("Sound/Effects/Voices.cs");
        inputs.AddFiles("World/Families", "*.cs");
        inputs.AddFile("World/Role.cs");
        inputs.AddFile("World/LaterTraits.cs");
        inputs.AddFile("World/Kinds/UnitDef.cs");
    }, outputs =>
    {
        outputs.Bundle(Presets,
        [
            .. empty.Select(name => Make(name,
                fights: name.StartsWith("PresetPlayer") ? unit => Fighters.AddCompanion(unit, Units.All[0]) : Shots.AddKicker)),
            // Units that play the skills of a dress.
            .. ((string[])["", "_r10"]).SelectMany(rank => ((PrincessType[])[PrincessType.Player, PrincessType.Friend]).Select(whose =>
                Make($"PrincessSkill{whose}Prreset{rank}", fights: unit =>
                {
                    Shots.AddKicker(unit);
                    DressCall.AddEye(unit, whose);
                }))),
            // One template for the battle and one for the skill preview.
            .. Units.All.Select(unit => Make(Fighters.PresetOf(unit.Job), fights: o =>
            {
                Fighters.AddCompanion(o, unit);
                LaterTrait.AddRules(o, unit);
            }, who: unit)),
            .. Units.All.Select(unit => Make(Fighters.PresetOf(unit.Job) + "_PreView", fights: o => Fighters.AddCompanion(o, unit), who: unit)),
            Make(Fighters.PresetOf(PreviewSteps.Friend.Job) + "_PreViewNPC", fights: o => Fighters.AddCompanion(o, PreviewSteps.Friend)),
        ]);
    });
}
