/*
 * Compares a companion's plus, attack and health before and after the gift, and passes the answer
 * to the scene. Yes leads to MemberPlusOne.Open, no to Stay. While the traits window is shown, the
 * buttons here do nothing.
 */
namespace Vantoria.Game.Screens.Party.PlusOne;

/// <summary>Asks whether this companion shall open the box, and shows its effect.</summary>
public class QorMemberPlusConfirmationDialog : SlidingDialog
{
    public QorMemberPlusOneScene MemberPlusOne;
    public Label CharaName, JobName;
    public ValueChange Plus, Atk, HP;

    /// <summary>Shows the changes of his traits.</summary>
    public QorPlusOneCharacteristicPopup Traits;

    int characterId;

    internal void SetMemberPlusConfirmationDialo(int member, int box)
    {
        characterId = member;
        (CharaName.Text, JobName.Text) = (Tables.GetItemNameFromID(member), Rules.GetJobCategoryText(member));
        // With three copies and a box limit of 5, the plus goes from 2 to 3.
        var now = PlusValue.Of(member, box, oneMore: false);
        var then = PlusValue.Of(member, box, oneMore: true);
        Plus.Show(now.Plus, then.Plus);
        Atk.Show(now.Atk, then.Atk);
        HP.Show(now.Hp, then.Hp);
        Open();
    }

    public void TapPlusButton()
    {
        if (!CanTap || Traits.isShowMove)
            return;
        Close();
        MemberPlusOne.Open();
    }

    public void TapDetailButton()
    {
        if (CanTap && !Traits.isShowMove)
            Traits.ShowWindow(characterId);
    }

    /// <summary>
    /// The scene's GoBack also reaches this by its name, so it has to stay the same in each of the
    /// scene's windows.
    /// </summary>
    public void TapCancelButton()
    {
        if (!CanTap || Traits.isShowMove)
            return;
        Close();
        MemberPlusOne.Stay();
    }
}
