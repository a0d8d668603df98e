#pragma once
#include <QElapsedTimer>
#include <QFileInfo>
#include <QPointer>
#include <QUrl>
#include <QWidget>

class QLabel;
class QProgressBar;
class QPushButton;
class QWebEngineDownloadItem;

// Shows one download with its progress and buttons. Saves it under a name that no other file has, and
// deletes the file if the download isn't completed.
class VCDownloadWidget : public QWidget
{
    Q_OBJECT
public:
    explicit VCDownloadWidget(QWebEngineDownloadItem *pItem, QWidget *pParent = nullptr);    // starts the download
    VCDownloadWidget(QUrl const &url, QString const &szPath, QWidget *pParent = nullptr);    // a completed download
    ~VCDownloadWidget() override;

    // Continues with pItem, the new request with which the engine resumes an interrupted download. False if pItem belongs
    // to another download, or if this one has ended.
    bool Reanuda(QWebEngineDownloadItem *pItem);

    QUrl const &GetUrl() const { return m_url; }
    QFileInfo const &GetFichero() const { return m_fichero; }
    QString GetInfo() const;
    bool downloading() const { return m_eEstado == eEnCurso; }
    bool downloadedSuccessfully() const { return m_eEstado == eCompleta; }
    bool SePuedeQuitar() const { return m_eEstado == eCompleta || m_eEstado == eParada; }

    static QString dataString(qint64 nBytes);
    static QString GetTextoProgreso(qint64 nRecibidos, qint64 nTotal, qint64 nMilisegundos);     // nTotal 0: unknown

public slots:
    void stop();
    void open();

signals:
    void statusChanged();

private:
    // An interrupted download (eCortada) can't be removed from the list until the user stops it.
    enum EEstado { eEnCurso, eCompleta, eCortada, eParada };

    void CreaWidgets();
    bool ReservaFichero();
    void Acepta(QWebEngineDownloadItem *pItem);
    void downloadProgress(qint64 nRecibidos, qint64 nTotal);
    void onStateChanged();
    void Termina(EEstado eEstado, QString const &szInfo);

    QUrl m_url;
    QFileInfo m_fichero;
    EEstado m_eEstado = eEnCurso;
    bool m_bReservado = false;                               // the file was created here and is still incomplete
    qint64 m_nRecibidos = 0;
    qint64 m_nTotal = 0;                                     // size that the server announced
    QElapsedTimer m_reloj;
    QPointer<QWebEngineDownloadItem> m_pItem;
    // Earlier requests for this download. Deleting one cancels the download, so that is done at the end. If they are
    // left to the engine, it crashes when it ends.
    QList<QPointer<QWebEngineDownloadItem>> m_aAnteriores;

    QLabel *m_pIcono = nullptr;
    QLabel *m_pNombre = nullptr;
    QProgressBar *m_pBarra = nullptr;
    QLabel *m_pInfo = nullptr;
    QPushButton *m_pParar = nullptr;
    QPushButton *m_pAbrir = nullptr;
};
