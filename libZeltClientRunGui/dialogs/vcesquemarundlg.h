#pragma once
#include "catalogue/graphics/esquema.h"
#include "shell/windows/vcdialog.h"
#include <QFrame>

class QLabel;
class QListWidget;
class QListWidgetItem;
class VCProcesador;
class VCProcesadorLista;

// Shows a schema (esquema: a diagram of tables) and marks the table from which the user starts.
class VCEsquemaRunControl : public QFrame
{
    Q_OBJECT
public:
    VCEsquemaRunControl(VCMapObjeto const *pEsquema, VCProcesador *pProcesador, QWidget *pParent);

    VCMapObjeto const *GetTablaInicio() const;

    VCMapObjeto const *const m_pEsquema;
    VCProcesador *const m_pProcesador;                    // not owned
    int m_nAltoMaximo;                                    // height that shows the whole diagram

signals:
    void tablaActivada(VCMapObjeto *pMOTabla);
};

// Asks for a table of a schema. If several paths lead there from the user's list, also asks for the path.
class VCEsquemaRunDlg : public VCDialog
{
    Q_OBJECT
public:
    VCEsquemaRunDlg(VCMapObjeto const *pEsquema, VCProcesador *pProcesador, QWidget *pParent);

    // Follows the chosen path. Returns the records at its end, with the view that the schema has for their table. The
    // caller owns the result. Null: the user didn't start from a list, or a step has returned no list.
    VCProcesador *RunSenda();
    QString CalculaDescripcionSenda(VCSenda const &senda) const;     // as a sentence, last step first
    QString CalculaNombreSenda(VCSenda const &senda) const;
    VCSenda const &GetSenda() const { return m_aSenda; }

public slots:
    void onTablaActivada(VCMapObjeto *pMOTabla);
    void onSendaActivated(QListWidgetItem *pItem);

private:
    VCProcesadorLista *GetLista() const;
    bool EmpiezaEnFicha(VCSenda const &senda) const;      // true: the path starts from one record, not the whole list
    QString GetNombreInicio(VCSenda const &senda) const;
    void MuestraSendas(VCMapObjeto const *pDestino);

    VCEsquemaRunControl *m_pControl;
    QLabel *m_pTitulo;
    QListWidget *m_pSendas;
    QList<VCSenda> m_aSendas;                             // the paths to the chosen table
    VCSenda m_aSenda;
    VCMapObjeto const *m_pMOPVC = nullptr;
    bool m_bPrimeraVez = true;
};

bool sonDistintosTolerante(QString const &szUno, QString const &szOtro);     // ignores accents and case
bool caseSendasMasCercanas(VCSenda const &una, VCSenda const &otra);
