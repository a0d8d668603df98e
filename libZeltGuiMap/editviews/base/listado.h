#pragma once
#include "model/emitipomapobjeto.h"
#include <QCoreApplication>
#include <QMap>
#include <functional>

class QPagedPaintDevice;
class QWidget;

// The listing of an object, for paper or a PDF file. Whatever fails is told to the user.
struct VCListado
{
    QString szNombre;                                    // of the document, and proposed for its file
    QString szHtml;
    QMap<QString, EMITipoMapObjeto> iconos;              // the pictures that the text names

    void Imprime(QWidget *pParent) const;                // these two ask first
    void ExportaPdf(QWidget *pParent) const;
    void printDocument(QPagedPaintDevice *pPapel) const;
    static void EscribePdf(QString const &szSenda, QString const &szTitulo, std::function<void(QPagedPaintDevice *)> const &pinta);

    Q_DECLARE_TR_FUNCTIONS(VCListado)
};
