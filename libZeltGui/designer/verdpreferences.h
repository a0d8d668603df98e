#pragma once
#include <QString>

class QSettings;

// Each field is stored under its own name. The values here are those before read(); a missing key has others.
class VERDPreferences
{
public:
    void read(QSettings const &settings);
    void write(QSettings &settings) const;

    QString reportdir;
    QString pdfdir;
    QString svgdir;
    QString outputdir;
    QString templatedir;
    QString zintdir;
    QString defaultfontfamily;
    int defaultfontpointsize = 10;
    bool gridvisible = false;
    bool snaptogrid = false;
    int gridX = 6;                                      // scene pixels
    int gridY = 6;
    bool showmaximized = false;                         // the documents
    int filecounter = 1;                                // numbers the output files that are proposed
    bool noPrinterDialog = false;
    QString defaultPrinterName;
    int printerResolution = 0;                          // 0 high, 1 the screen's
    int printerDPI = -1;                                // 0 or less: automatic
    bool bpa = false;                                   // passwords that older settings hold are in Base64
    int htmlOutputStrategy = 0;                         // 0 one table, 1 several
    QString htmlOutputCssFile;
    QString defaultFieldText;
    QString customSettings;                             // lines of key=value
    int defaultFieldWidth = 0;                          // scene pixels; 0: the usual
    int defaultFieldHeight = 0;
};

// One of the designer's SQL connections.
struct VERDConnection {
    int driver = 0;                                     // its row in the connection dialog's list
    int port = 0;                                       // 0: the driver's
    QString name;                                       // also its name among Qt's connections
    QString host;
    QString db;
    QString user;
    QString pwd;
    QString options;
};
