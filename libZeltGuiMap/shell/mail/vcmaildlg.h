/*
 * Declares the message dialog, whose tabs, tables and models share one numbering, so that a tab
 * index leads directly to its table and model.
 */
#pragma once
#include <QDialog>

class QAction;
class QTableView;
class QTabWidget;
class VCKrtlMail;
class VCMailModel;

// Dialog with the user's internal messages (kurios): received, read, waiting to be sent, and sent.
// Closing it marks the received ones as read.
class VCMailDlg : public QDialog
{
    Q_OBJECT
public:
    VCMailDlg(QString const &szUrlServidor, QString const &szUsuario, QString const &szClaveConexion, QWidget *pParent);
    ~VCMailDlg() override;

    void CargaAllModels();
    void CargaModelRecibidos();
    void CargaModelLeidos();
    void CargaModelPendientes();
    void CargaModelEnviados();
    QTableView *GetCurrentTablaView() const;

public slots:
    void onNewKurio();
    void onResponderKurio();
    void onKurioSended();
    void onKurioReceived();

private:
    // The order matters: the values are tab positions and array indexes, and the code takes
    // everything up to eLeidos as incoming. ePestanas isn't a tab but the size of the arrays, so
    // it must stay last.
    enum EPestana { eRecibidos, eLeidos, ePendientes, eEnviados, ePestanas };

    void CreaPestana(EPestana ePestana, QString const &szTitulo);
    void Carga(EPestana ePestana, QList<VCKrtlMail *> const &aKurios);
    bool ExisteDestinatario(QString const &szNombre);
    void Escribe(QString const &szDestinatario, bool bNuevo);
    void CompruebaResponder();

    QString m_szUrlServidor;
    QString m_szUsuario;
    // Goes with m_szUrlServidor in each call to the server.
    QString m_szClaveConexion;
    QTabWidget *m_pTabs;
    QAction *m_pActionResponder;
    // Filled by CreaPestana().
    QTableView *m_apTablas[ePestanas];
    VCMailModel *m_apModels[ePestanas];
};
