#pragma once
#include <QDialog>

class QCheckBox;
class QComboBox;
class QLabel;
class QLineEdit;
class VCSitio;

// A new solution, whose caller reads the widgets; or the properties of one, of which the version and the sharing can change.
class VCSitioDialog : public QDialog
{
    Q_OBJECT
public:
    explicit VCSitioDialog(QWidget *pParent = nullptr);

    void SetSolucion(VCSitio *pSitio);
    void SetServidor(QString const &szServidor);         // for good
    void AddServidores(QStringList const &aszServidores);
    void SetBuildNumber(unsigned int nBuild);
    void SetBuildDateTime(QDateTime const &dtBuild);
    bool GetSolucion();                                  // writes the solution; true when that changed it

    void accept() override;                              // rejects a solution that was left as it was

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
    VCSitio *m_pSitio = nullptr;                         // not owned; null for a new one
};
