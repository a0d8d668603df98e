#pragma once
#include <QDialog>

class QCheckBox;
class QComboBox;
class QLabel;
class QLineEdit;
class VCSitio;

// Dialog for a new solution, where the caller reads the widgets, or for the properties of an existing one. Of these, the
// user can change only the version and whether the solution is shared.
class VCSitioDialog : public QDialog
{
    Q_OBJECT
public:
    explicit VCSitioDialog(QWidget *pParent = nullptr);

    void SetSolucion(VCSitio *pSitio);
    void SetServidor(QString const &szServidor);         // also disables the choice of server
    void AddServidores(QStringList const &aszServidores);
    void SetBuildNumber(unsigned int nBuild);
    void SetBuildDateTime(QDateTime const &dtBuild);
    bool GetSolucion();                                  // writes into the solution; false: nothing has changed

    void accept() override;                              // rejects if an existing solution wasn't changed

    QLineEdit *const m_pNombre;
    QLineEdit *const m_pVersion;
    QCheckBox *const m_pLocal;
    QCheckBox *const m_pCompartida;
    QComboBox *const m_pServidor;

public slots:
    void localCheck(int nEstado);
    void ValidaNombre();

private:
    QLabel *const m_pLabelImportada;
    QLineEdit *const m_pImportada;
    QLineEdit *const m_pHistoria;
    QLineEdit *const m_pModificada;
    VCSitio *m_pSitio = nullptr;                         // not owned; null for a new solution
};
