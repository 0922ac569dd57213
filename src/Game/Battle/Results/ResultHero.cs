using System.Collections;

namespace Vantoria.Game.Battle.Results;

/// <summary>The player's own figure, which celebrates the rewards.</summary>
public class ResultHero : Component
{
    const string WinClip = "win";
    const float Blend = 0.2f;

    /// <summary>Design units for one of the toy's own.</summary>
    public float size;

    /// <summary>Degrees; so it looks at the player.</summary>
    public float turn = 215;

    QorAvatar? toy;

    protected override void StartStep()
    {
        if (QorAvatarManager.Instance.Alive() is not { } toys || QorUserStatusManager.Instance?.CharaInfo is not { } player)
            return;
        // Created without a battle controller, which only a battle needs.
        toy = toys.CreateAvatar(null, true);
        toy.Transform.SetParent(Transform, keepWorld: false);
        (toy.Transform.LocalPosition, toy.Transform.LocalEuler) = (Vector3.Zero, new(0, turn, 0));
        toy.SetScale(size, size, 1);
        toy.SetRendererLayer(Object.Layer);
        toy.SkillLevel = User.GetSkillLevel(player.charaJob - 1);
        toys.Dress(toy, false, player.charaJob, player.weaponItemId);
        StartRoutine(Rejoice(toy));
    }

    protected override void DestructionStep() => QorAvatarManager.Instance.Alive()?.DestroyAvatar(toy.Alive());

    static IEnumerator Rejoice(QorAvatar toy)
    {
        while (!toy.CheckCompleteEquip())
            yield return null;
        toy.SetSkillAnimation(WinClip, WrapMode.Loop, Blend, false);
        toy.ChangeFace(QorAvatar.LooksType.Joy);
    }
}
