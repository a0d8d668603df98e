#pragma once
#include "catalogue/graphics/esquema.h"
#include "shell/windows/vcdialog.h"
#include <QFrame>

class QLabel;
class QListWidget;
class QListWidgetItem;
class VCProcesador;
class VCProcesadorLista;

// A schema to look at, with the table of a list marked in it.
class VCEsquemaRunControl : public QFrame
{
    Q_OBJECT
public:
    VCEsquemaRunControl(VCMapObjeto const *pEsquema, VCProcesador *pProcesador, QWidget *pParent);

    VCMapObjeto const *GetTablaInicio() const;

    VCMapObjeto const *const m_pEsquema;
    VCProcesador *const m_pProcesador;                    // the caller's
    int m_nAltoMaximo;                                    // all of the diagram fits in it

signals:
    void tablaActivada(VCMapObjeto *pMOTabla);
};

// Asks for a table of a schema and, where several lead there from the caller's list, for the path.
class VCEsquemaRunDlg : public VCDialog
{
    Q_OBJECT
public:
    VCEsquemaRunDlg(VCMapObjeto const *pEsquema, VCProcesador *pProcesador, QWidget *pParent);

    // The records at the end of the chosen path, with the view of that table's node; the caller's. Null when a step gives none.
    VCProcesador *RunSenda();
    QString CalculaDescripcionSenda(VCSenda const &senda) const;     // a sentence, from its end back
    QString CalculaNombreSenda(VCSenda const &senda) const;
    VCSenda const &GetSenda() const { return m_aSenda; }

public slots:
    void onTablaActivada(VCMapObjeto *pMOTabla);
    void onSendaActivated(QListWidgetItem *pItem);

private:
    VCProcesadorLista *GetLista() const;
    bool EmpiezaEnFicha(VCSenda const &senda) const;      // from the current record alone
    QString GetNombreInicio(VCSenda const &senda) const;
    void MuestraSendas(VCMapObjeto const *pDestino);

    VCEsquemaRunControl *m_pControl;
    QLabel *m_pTitulo;
    QListWidget *m_pSendas;
    QList<VCSenda> m_aSendas;                             // as listed
    VCSenda m_aSenda;
    VCMapObjeto const *m_pMOPVC = nullptr;
    bool m_bPrimeraVez = true;
};

bool sonDistintosTolerante(QString const &szUno, QString const &szOtro);     // whatever their accents and case
bool caseSendasMasCercanas(VCSenda const &una, VCSenda const &otra);
