#pragma once
#include "boxes/packages/vcinstalacioninfo.h"
#include <QDialog>

class QLineEdit;
class QListWidget;
class VFilePathEditBrowser;

// Dialog with the description of a solution's package, which can be stored in a file. Accepted: the user
// wants to create the package as m_szPaquete.
class VCDlgPaquete : public QDialog
{
    Q_OBJECT
public:
    // szServidor empty: no data files can be added.
    VCDlgPaquete(QString const &szSolucion, QString const &szServidor, QString const &szEnganche, QWidget *pParent);

    void accept() override;

    VCInstalacionInfo m_info;
    QString m_szPaquete;

private:
    QLayout *CreaDatos();
    void Muestra();
    void Recoge();
    void Abre();
    void Guarda();
    void AddFicherosDeDatos();

    const QString m_szSolucion;
    const QString m_szServidor;
    const QString m_szEnganche;
    QLineEdit *m_pNombre;
    VFilePathEditBrowser *m_pLogo;
    VFilePathEditBrowser *m_pBanner;
    VFilePathEditBrowser *m_pLicencia;
    QListWidget *m_pDatos;
};
