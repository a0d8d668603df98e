#pragma once
#include "boxes/packages/vcinstalacioninfo.h"
#include <QDialog>

class QLineEdit;
class QListWidget;
class VFilePathEditBrowser;

// Describes the package of a solution, and keeps that in a file. Accepted: the user wants it built, as m_szPaquete.
class VCDlgPaquete : public QDialog
{
    Q_OBJECT
public:
    // Without a server there are no data files to choose.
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
