#pragma once

// The words of definition files that reader and writer share. Word n stands for value n (see veradizowords.h).
namespace VERadizoFileWords {

inline constexpr char const *penStyles[] = {"nopen", "solid", "dash", "dot", "dashdot", "dashdotdot"};
inline constexpr char const *brushStyles[] = {"no", "solid", "dense1", "dense2", "dense3", "dense4", "dense5", "dense6", "dense7",
                                              "hor", "ver", "cross", "bdiag", "fdiag", "diagcross"};
inline constexpr char const *breakRoles[] = {"so", "spd"};
inline constexpr char const *alternateRows[] = {"disabled", "odd", "even"};
inline constexpr char const *dataSourceTypes[] = {"sql", "txt", "xml", "list", "model", "custom"};
inline constexpr char const *openRoles[] = {"begin", "child", "group", "sub"};
inline constexpr char const *locations[] = {"static", "file", "http", "ftp", "parameter"};

inline constexpr char const *fontWeightNames[] = {"light", "normal", "demibold", "bold", "black"};
inline constexpr int fontWeights[] = {25, 50, 63, 75, 87};

}
