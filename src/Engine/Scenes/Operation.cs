using System.Reflection;

namespace Vantoria.Engine;

/// <summary>An operation that can be called by its name.</summary>
sealed class Operation
{
    readonly MethodInvoker invoker;
    readonly ParameterInfo? parameter;
    // The parameter's type without the question mark of a value type.
    readonly Type? taken;
    readonly bool takesNull;

    internal Operation(MethodInfo method)
    {
        invoker = MethodInvoker.Create(method);
        Name = method.Name;
        Class = method.DeclaringType!;
        parameter = method.GetParameters().FirstOrDefault();
        if (parameter is null)
            return;
        var type = parameter.ParameterType;
        taken = Nullable.GetUnderlyingType(type) ?? type;
        takesNull = !type.IsValueType || taken != type;
    }

    internal string Name { get; }

    internal Type Class { get; }

    internal bool TakesArgument => parameter is not null;

    internal bool HasDefault => parameter is { HasDefaultValue: true };

    internal bool Takes(object? argument) => argument is null
        ? takesNull
        : taken!.IsInstanceOfType(argument) || !ReferenceEquals(Widened(argument), argument);

    /// <summary>The argument is left out where the operation has no parameter.</summary>
    internal object? Invoke(object target, object? argument)
    {
        if (parameter is null)
            return invoker.Invoke(target);
        // No call without an argument finds an operation with a parameter, unless that has a default.
        if (argument is null && HasDefault)
            argument = parameter.DefaultValue;
        return invoker.Invoke(target, argument is null || taken!.IsInstanceOfType(argument) ? argument : Widened(argument));
    }

    // Stored arguments are int or float, whatever number type the method has.
    object Widened(object argument) => argument switch
    {
        int number when taken == typeof(float) => (float)number,
        int number when taken == typeof(long) => (long)number,
        int number when taken == typeof(double) => (double)number,
        double number when taken == typeof(float) => (float)number,
        float number when taken == typeof(double) => (double)number,
        _ => argument,
    };
}
