using System.Collections;

namespace Vantoria.Game.Battle.Trials;

/// <summary>Puts the princess in a dress into a test scene, only to be looked at.</summary>
public class QorPrincessPutTest : PutTest
{
    const float Size = 1.25f;

    public int princessItemId = 980000, princessAccseID1, princessAccseID2;

    protected override bool CanPut => true;

    protected override IEnumerator PutAvatar()
    {
        avatarName = Avatars.CreateAutoAvatarName();
        ava = Avatars.CreatePrincessEmptyAvatar(avatarName, princessItemId, princessAccseID1, princessAccseID2, true);
        if (ava == null)
            yield break;
        (ava.Transform.Position, ava.Transform.Rotation) = (Transform.Position, Transform.Rotation);
        ava.SetScale(Size);
        ava.Transform.Parent = Transform;
    }
}
