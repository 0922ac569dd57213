namespace Vantoria.Game.Screens.Older;

/// <summary>The theatre of the older lessons, in which several levels can be learned before they are paid together.</summary>
public class QorLearnFrame : SkillTheatre
{
    public QorShopLearn ShopLearn;

    protected override bool IsBusy => ShopLearn.IsBusy;

    protected override int NowLevel => ShopLearn.NowLevel;

    protected override long NowGold => ShopLearn.NowGold;

    protected override int Weapon => QorShopLearn.Weapon;

    protected override void Buy(long price, int level)
    {
        ShopLearn.FinLevelUpSkill(price, level);
        StartLevelUPSkill();
    }

    /// <summary>The skill is played as it is now. Nothing else can be bought before the curtain has fallen.</summary>
    internal void StartLevelUPSkill()
    {
        UpdateBuyButton();
        ShopLearn.Rest();
        StartRoutine(PlayAnew());
    }

    internal void StopPreView() => EndSkillUpGrade();
}
