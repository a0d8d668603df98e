#pragma once
#include <QString>

// What the designer and the client's runs agree on.
class VCVERadizoDesigner
{
public:
    // The model id of a data source over the application's records: "table;process;ordering". It is stored in report files.
    // Without a process the rows are the list that is printed; the ordering is "#FIELD,#LINK.FIELD".
    static void ComponerIdModelo(QString const &szTabla, QString const &szProceso, QString const &szOrden, QString &szId);
    static void DescomponerIdModelo(QString const &szId, QString &szTabla, QString &szProceso, QString &szOrden);    // absent: untouched

    static QString GetZintPath();                       // the user's folder of the barcode program, with its "/"; or empty
};
