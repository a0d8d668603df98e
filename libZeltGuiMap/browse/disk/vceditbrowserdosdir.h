#pragma once
#include "shell/browsers/vlineeditbrowser.h"

class VCDosDirSelectDlg;

// Shows a directory in a server's shared folders. The button opens a dialog to choose
// another one, and then textEdited is emitted.
class VCEditBrowserDosDir : public VLineEditBrowser
{
    Q_OBJECT
public:
    VCEditBrowserDosDir(QWidget *pParent, bool bCrearDirectorio);

    void SetInfo(QString const &szServidor, QString const &szEnganche, unsigned char nTipos);    // waits for the server
    void SetPathDosDir(QString const &szPath);
    QString const &GetPathDosDir() const { return m_szPath; }
    void onPressBrowser() override;

private:
    QString m_szPath;
    VCDosDirSelectDlg *m_pDialogo;                       // reused, so that it opens as it was closed
};
