namespace Vantoria.Game.Screens.Equipment.Status;

/// <summary>The player before the mirror of a room in which his skill can be learned.</summary>
public class QorItemEquipPlayerStatus : QorPlayerStatus
{
    /// <summary>The next level of the skill can be paid; or there is none. Only where it is learned.</summary>
    public SceneObject? UpgradeImg, MaxImg;

    /// <summary>Leads to the theatre with the skill. Trades of the honey heroes are known completely at once.</summary>
    public SceneObject? LearnButton;

    /// <summary>At the highest level the theatre only shows the skill.</summary>
    public Label? LearnText;

    /// <summary>All that is worn is full, and teaches the player nothing; it leads to something that does.</summary>
    public SceneObject? NothingToLearn;
    public Label? NothingText;

    internal override void UpdatePlayerInfo(QorDeckInfo deck)
    {
        const int nothing = 909100004, learn = 2012000, see = 2012001;
        base.UpdatePlayerInfo(deck);
        var next = NothingToLearn.Alive() != null && Learning.IsOver(deck) ? Learning.Next() : null;
        NothingToLearn.Alive()?.SetActive(next != null);
        // There is room for one of the two.
        CharacteristicInfo.Alive()?.Object.SetActive(next == null);
        if (next is { } learner)
            NothingText.Alive()?.Text = Tables.GetText(nothing).Put("%s", Tables.GetItemNameFromID(learner.Item));
        var job = User.GetJobFromWeaponID(deck.WeaponID);
        var level = User.GetSkillLevel(job - 1);
        var isHighest = !SkillTheatre.CanLearn(job, level);
        LearnButton.Alive()?.SetActive(!Rules.IsSSSHeroJobID(job));
        LearnText.Alive()?.Text = Tables.GetText(isHighest ? see : learn);
        MaxImg.Alive()?.SetActive(isHighest);
        UpgradeImg.Alive()?.SetActive(!isHighest && User.GetLevel() >= Run.DrawSkillUpGradeLevel && User.Gold >= SkillTheatre.PriceOf(job, level));
    }
}
