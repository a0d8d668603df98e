#pragma once

// What the facade and the definition both name. The facade derives from it, so callers write VERadizo::Label.
struct VERadizoTypes {
    enum ReportType : int { Report, TextDocument, Label };
    enum LabelDirection : int { Horizontal, Vertical };

    static constexpr char const *engineName = "VERadizo";        // also the root element of its files
    static constexpr char const *engineVersion = "2.20.1";
    static constexpr char const *copyrightNotice = "Copyright (C) Korlan";
};
