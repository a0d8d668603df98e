#pragma once
#include "model/values/vcidentificadorref.h"
#include <QColor>
#include <QFont>
#include <QObject>
#include <QPointer>
#include <QVector>

class VCImagen;
class VCMapObjeto;

// Defines how a tree widget shows the records of a table: what each column shows, the forms that add, change and delete a
// record, and the patterns of records that can be added below it. Colours are QRgb.
class VItemRegisterPattern : public QObject
{
    Q_OBJECT
public:
    enum EFormulario { eAlta, eModificacion, eBaja };
    struct VCColumna
    {
        QPointer<VCImagen> pIcono;                        // a copy, child of the pattern; a script's object may be deleted
        QString szCampoIcono;                             // field with the icon; used if pIcono is null
        QString szCampoTexto;
        int nAlineacion = Qt::AlignLeft;
        QFont fuente;
        QColor fondo;
        QColor tinta;
    };

    using QObject::QObject;

    // False: there is no such object.
    bool setTable(VCIdentificadorRef const &tabla);
    bool setNewRecordForm(VCIdentificadorRef const &formulario) { return PonFormulario(eAlta, formulario); }
    bool setEditForm(VCIdentificadorRef const &formulario) { return PonFormulario(eModificacion, formulario); }
    bool setDeleteForm(VCIdentificadorRef const &formulario) { return PonFormulario(eBaja, formulario); }

    VCMapObjeto const *GetMapTabla() const { return m_pTabla; }          // this and the next: null if not set
    VCMapObjeto const *GetFormulario(EFormulario eFormulario) const { return m_apFormularios[eFormulario]; }
    QList<QPointer<VItemRegisterPattern>> const &GetHijos() const { return m_hijos; }
    VCColumna Columna(int nCol) const { return m_columnas.value(nCol); }
    void addCol() { m_columnas.append(VCColumna()); }
    VCColumna &asegura(int nCol);                         // adds missing columns up to nCol

public slots:
    bool setTable(QString szIdRefTable);
    bool setNewRecordForm(QString szIdRefForm) { return PonFormulario(eAlta, szIdRefForm); }
    bool setEditForm(QString szIdRefForm) { return PonFormulario(eModificacion, szIdRefForm); }
    bool setDeleteForm(QString szIdRefForm) { return PonFormulario(eBaja, szIdRefForm); }
    int flags() const { return m_nFlags; }
    void setFlags(int flags) { m_nFlags = flags; }
    int childPatternCount() const { return m_hijos.size(); }
    QObject *childPattern(int nIndex) const { return m_hijos.value(nIndex); }
    void addChildPattern(VItemRegisterPattern *pChildPattern);

    int columnCount() const { return m_columnas.size(); }
    QObject *icon(int nCol) const;
    void setIcon(int nCol, VCImagen *pImage);
    QString idFieldIcon(int nCol) const { return Columna(nCol).szCampoIcono; }
    void setIdFieldIcon(int nCol, QString szId) { asegura(nCol).szCampoIcono = szId; }
    QString idFieldText(int nCol) const { return Columna(nCol).szCampoTexto; }
    void setIdFieldText(int nCol, QString szId) { asegura(nCol).szCampoTexto = szId; }
    int textAlignment(int nCol) const { return Columna(nCol).nAlineacion; }
    void setTextAlignment(int nCol, int nAlignment) { asegura(nCol).nAlineacion = nAlignment; }
    QFont font(int nCol) const { return Columna(nCol).fuente; }
    void setFont(int nCol, QFont font) { asegura(nCol).fuente = font; }
    uint backgroundColor(int nCol) const { return Columna(nCol).fondo.rgba(); }
    uint foregroundColor(int nCol) const { return Columna(nCol).tinta.rgba(); }
    void setBackgroundColor(int nCol, uint rgba) { asegura(nCol).fondo = QColor(rgba); }         // ignores the alpha value
    void setBackgroundColor(int nCol, int r, int g, int b, int a = 255) { asegura(nCol).fondo = QColor(r, g, b, a); }
    void setForegroundColor(int nCol, uint rgba) { asegura(nCol).tinta = QColor(rgba); }
    void setForegroundColor(int nCol, int r, int g, int b, int a = 255) { asegura(nCol).tinta = QColor(r, g, b, a); }

private:
    bool PonFormulario(EFormulario eFormulario, VCIdentificadorRef const &formulario);
    bool PonFormulario(EFormulario eFormulario, QString const &szIdRef);

    VCMapObjeto const *m_pTabla = nullptr;
    VCMapObjeto const *m_apFormularios[3] = {};
    int m_nFlags = Qt::ItemIsSelectable | Qt::ItemIsDragEnabled | Qt::ItemIsDropEnabled | Qt::ItemIsEnabled;
    QList<QPointer<VItemRegisterPattern>> m_hijos;        // not owned
    QVector<VCColumna> m_columnas;
    VCColumna m_ninguna;                                  // receives values that are set for impossible columns
};
