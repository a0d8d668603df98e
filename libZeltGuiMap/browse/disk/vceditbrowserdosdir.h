#pragma once
#include "shell/browsers/vlineeditbrowser.h"

class VCDosDirSelectDlg;

// Shows a directory of a server's shared folders; its button asks for another, and textEdited tells of it.
class VCEditBrowserDosDir : public VLineEditBrowser
{
    Q_OBJECT
public:
    VCEditBrowserDosDir(QWidget *pParent, bool bCrearDirectorio);

    void SetInfo(QString const &szServidor, QString const &szEnganche, unsigned char nTipos);    // asks the server
    void SetPathDosDir(QString const &szPath);
    QString const &GetPathDosDir() const { return m_szPath; }
    void onPressBrowser() override;

private:
    QString m_szPath;
    VCDosDirSelectDlg *m_pDialogo;                       // a child: it opens again as it was left
};
