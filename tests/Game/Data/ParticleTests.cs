/*
 * Checks that Particles.Choose leaves only the fitting form where a text offers both forms of a
 * Korean particle or an English "(s)".
 */
namespace Vantoria.Game.Tests.Data;

public class ParticleTests
{
    /// <summary>
    /// 서울 ends in ㄹ and takes 로 as after a vowel; 3 is read 삼 and takes 으로, 7 is read 칠 and takes
    /// 로. A placeholder such as %s1 has no known sound yet, so both forms stay behind it.
    /// </summary>
    [Theory]
    [InlineData("탬을(를) 던져요", "탬을 던져요")]
    [InlineData("브리사을(를) 던져요", "브리사를 던져요")]
    [InlineData("헤이즐이(가) 왔어요", "헤이즐이 왔어요")]
    [InlineData("“오도”은(는) 쉬어요", "“오도”는 쉬어요")]
    [InlineData("[b8501c]서울[-](으)로", "[b8501c]서울[-]로")]
    [InlineData("레벨 3(으)로, 레벨 7(으)로", "레벨 3으로, 레벨 7로")]
    [InlineData("%s1은(는) %s2(으)로, %p0이(가) 탬(으)로", "%s1은(는) %s2(으)로, %p0이(가) 탬으로")]
    [InlineData("Tam과(와) (함께)", "Tam과 (함께)")]
    [InlineData("1 ring(s), 11 ring(s), 1,001 more ring(s), %d1 ring(s)", "1 ring, 11 rings, 1,001 more rings, %d1 ring(s)")]
    public void The_particle_that_suits_the_word_stays(string text, string expected) => Assert.Equal(expected, Particles.Choose(text));

    /// <summary>
    /// The last letter alone does not decide: Jane takes 으로 and Kate takes 로, though both end in e.
    /// </summary>
    [Theory]
    [InlineData("으로", "Robin", "Jane", "Tam", "King", "Jack", "Eric", "Scott")]
    [InlineData("로", "Nicole", "Paul", "Mira", "Mark", "Kate", "Rose", "Victor", "Robert", "David", "Robin2", "HP")]
    public void Names_in_Latin_letters_have_the_particle_of_their_sound(string expected, params string[] names) =>
        Assert.All(names, name => Assert.Equal(name + expected, Particles.Choose(name + "(으)로")));
}
