using System.Collections;

namespace Vantoria.Game.Screens.Party.Members;

// A companion takes another weapon, and may grow taller by it.
public partial class QorNPCUpgradeEquipScene
{
    public GrowingShow Grown;

    /// <summary>He has taken the weapon of his taller self for the first time.</summary>
    bool growsTaller;

    /// <summary>Gives the shown companion a weapon; 0 for his first one.</summary>
    internal void SetChangeNPCWeapon(int weapon)
    {
        var job = Member.Job;
        User.SetNPCWeaponInfo(job, weapon);
        Books.Bill.SetWeapon(job, weapon);
        var category = User.GetItemCategory(weapon);
        var taller = User.GetJobFromWeaponID(weapon);
        if (weapon != 0 && Rules.MemberTransmigrationCategoryCheck(category) && !User.GetMemberTransmigrationEffectList(taller))
        {
            growsTaller = true;
            User.SetMemberTransmigrationEffectList(taller);
        }
        GoBack();
    }

    IEnumerator StartDrawTransEffect()
    {
        growsTaller = false;
        yield return StartRoutine(Grown.Play(turn: () => TurnTo(SCENE_TYPE.LVUP), isReady: () => Figure.IsDressed));
        Figure.Cheer();
    }
}
