using Vantoria.Content.Skills;
using Vantoria.Content.World;

namespace Vantoria.Content.Art.Toys;

/// <summary>Special abilities of some pets, besides following their masters and acting in their turn.</summary>
internal static class PetTricks
{
    static readonly Dictionary<string, Func<SceneObject, QorPetBattleController>> all = new()
    {
        ["Bell Owl"] = o => o.With<QorChatPetBattleController>(owl => owl.chatSkillName = CommonSkills.Players + ":WiseWord"),
        // Each time that its master has flown, it shares before it does anything else.
        ["Honey Cub"] = o => o.With<QorFirstTimeOnlySkillPetBattleController>(cub =>
            cub.firstTimeOnlySkillNames = [.. Enumerable.Repeat(CommonSkills.Players + ":Honey", 5)]),
        ["Glass Carp"] = o => o.With<QorNicolaPetBattleController>(carp => carp.PuruPuruEffectNode = o.Child("Bubbles", bubbles =>
            BattleEffects.Add(bubbles.At(0, .7f), "Up", BattleEffects.Loop, 0, 1.6f, .22f, p =>
            {
                p.Loop = true;
                p.Duration = 5;
                p.Bursts = [];
                p.Rate = 3;
                p.InWorld = true;
                p.Shape = EmitShape.Circle;
                p.Radius = .3f;
                p.StartSpeed = .2f;
                p.StartSize = MinMax.Between(.16f, .34f);
                // Dark enough for a bright sky.
                p.StartColor = new(.12f, .42f, .72f);
                p.StartColor2 = new(.3f, .66f, .92f);
                (p.Force, p.ColorOverLife) = (new(0, 1.2f, 0), BattleEffects.Fades());
            }))),
    };

    /// <param name="name">Name of the pet's bundle.</param>
    public static QorPetBattleController Add(SceneObject o, string name) =>
        all.TryGetValue(Pets.All.First(pet => CreatureSteps.PetName(pet.Id) == name).Name.En, out var trick) ? trick(o)
            : o.With<QorPetBattleController>();
}
