#pragma once
#include <QDialog>
#include <QDir>

class VCDosDirModel;
class VCTreeView;

// Dialog to choose a directory or a file in a server's shared folders.
class VCDosDirSelectDlg : public QDialog
{
    Q_OBJECT
public:
    VCDosDirSelectDlg(bool bCrearDirectorio, QWidget *pParent);

    void SetInfo(QString const &szServidor, QString const &szEnganche, unsigned int nTipos, QDir::Filters filtros);
    void accept() override;

    QString const &GetPathSelect() const { return m_szPath; }            // empty if no row was current
    bool EsFicheroSelect() const { return m_bFichero; }
    QStringList const &GetFicherosSelect() const { return m_aszFicheros; }       // files of the chosen directory, if it was opened

    // Asks the user for a name and creates that directory under the current row, then
    // selects it. pArbol must show a VCDosDirModel.
    static void CreaDirectorio(VCTreeView *pArbol);

public slots:
    void createDir() { CreaDirectorio(m_pTreeView); }

private:
    QString m_szPath;
    bool m_bFichero = false;
    QStringList m_aszFicheros;
    VCDosDirModel *m_pModel;
    VCTreeView *m_pTreeView;
};
