#pragma once
#include "model/emitipomapobjeto.h"
#include <QCoreApplication>
#include <QMap>
#include <functional>

class QPagedPaintDevice;
class QWidget;

// The listing of a map object, for a printer or a PDF file. Failures are shown to the user.
struct VCListado
{
    QString szNombre;                                    // title of the document, proposed file name
    QString szHtml;
    QMap<QString, EMITipoMapObjeto> iconos;              // pictures in szHtml: URL and kind of object

    void Imprime(QWidget *pParent) const;                // these two first ask for the printer or the file
    void ExportaPdf(QWidget *pParent) const;
    void printDocument(QPagedPaintDevice *pPapel) const;
    static void EscribePdf(QString const &szSenda, QString const &szTitulo, std::function<void(QPagedPaintDevice *)> const &pinta);

    Q_DECLARE_TR_FUNCTIONS(VCListado)
};
