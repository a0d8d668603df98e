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

// One download: its file, its progress and its buttons. It takes a name that no file has, and leaves no file unless
// all of it has arrived.
class VCDownloadWidget : public QWidget
{
    Q_OBJECT
public:
    explicit VCDownloadWidget(QWebEngineDownloadItem *pItem, QWidget *pParent = nullptr);    // starts it
    VCDownloadWidget(QUrl const &url, QString const &szPath, QWidget *pParent = nullptr);    // one that was completed
    ~VCDownloadWidget() override;

    // The engine starts a broken download again as a new request. False when that one is another download.
    bool Reanuda(QWebEngineDownloadItem *pItem);

    QUrl const &GetUrl() const { return m_url; }
    QFileInfo const &GetFichero() const { return m_fichero; }
    QString GetInfo() const;
    bool downloading() const { return m_eEstado == eEnCurso; }
    bool downloadedSuccessfully() const { return m_eEstado == eCompleta; }
    bool SePuedeQuitar() const { return m_eEstado == eCompleta || m_eEstado == eParada; }

    static QString dataString(qint64 nBytes);
    static QString GetTextoProgreso(qint64 nRecibidos, qint64 nTotal, qint64 nMilisegundos);     // a total of 0 isn't known

public slots:
    void stop();
    void open();

signals:
    void statusChanged();

private:
    // One that was cut stays in the list until the user has stopped it too.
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
    bool m_bReservado = false;                               // the file is ours and isn't whole yet
    qint64 m_nRecibidos = 0;
    qint64 m_nTotal = 0;                                     // as the server announced it
    QElapsedTimer m_reloj;
    QPointer<QWebEngineDownloadItem> m_pItem;
    // Earlier attempts. Deleting one cancels the download; left to the engine, they crash it at its end.
    QList<QPointer<QWebEngineDownloadItem>> m_aAnteriores;

    QLabel *m_pIcono = nullptr;
    QLabel *m_pNombre = nullptr;
    QProgressBar *m_pBarra = nullptr;
    QLabel *m_pInfo = nullptr;
    QPushButton *m_pParar = nullptr;
    QPushButton *m_pAbrir = nullptr;
};
