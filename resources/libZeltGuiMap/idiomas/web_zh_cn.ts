<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>VCCookieDlg</name>
    <message>
        <source>Cookies</source>
        <translation>Cookie</translation>
    </message>
</context>
<context>
    <name>VCCookieExceptionsDlg</name>
    <message>
        <source>Excepciones de Cookies</source>
        <translation>Cookie 例外</translation>
    </message>
    <message>
        <source>Bloquear</source>
        <translation>阻止</translation>
    </message>
    <message>
        <source>Permitir en esta sesión</source>
        <translation>本次会话允许</translation>
    </message>
    <message>
        <source>Permitir</source>
        <translation>允许</translation>
    </message>
    <message>
        <source>Nueva excepción</source>
        <translation>新建例外</translation>
    </message>
    <message>
        <source>Dominio:</source>
        <translation>域名：</translation>
    </message>
    <message>
        <source>Buscar</source>
        <translation>查找</translation>
    </message>
    <message>
        <source>Excepciones</source>
        <translation>例外</translation>
    </message>
</context>
<context>
    <name>VCCookieExceptionsModel</name>
    <message>
        <source>Dominio Web</source>
        <translation>网站域名</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>状态</translation>
    </message>
    <message>
        <source>Permitida</source>
        <translation>已允许</translation>
    </message>
    <message>
        <source>Bloqueada</source>
        <translation>已阻止</translation>
    </message>
    <message>
        <source>Permitida en esta sesión</source>
        <translation>本次会话允许</translation>
    </message>
</context>
<context>
    <name>VCCookieModel</name>
    <message>
        <source>Sitio web</source>
        <translation>网站</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>名称</translation>
    </message>
    <message>
        <source>Senda</source>
        <translation>路径</translation>
    </message>
    <message>
        <source>Seguro</source>
        <translation>安全</translation>
    </message>
    <message>
        <source>Expira</source>
        <translation>过期时间</translation>
    </message>
    <message>
        <source>Contenido</source>
        <translation>内容</translation>
    </message>
</context>
<context>
    <name>VCCookieTablaDlg</name>
    <message>
        <source>Borrar la seleccionada</source>
        <translation>删除所选</translation>
    </message>
    <message>
        <source>Borrar todas</source>
        <translation>全部删除</translation>
    </message>
    <message>
        <source>Salir</source>
        <translation>关闭</translation>
    </message>
</context>
<context>
    <name>VCDownloadManagerDlg</name>
    <message>
        <source>Descargas</source>
        <translation>下载</translation>
    </message>
    <message>
        <source>Limpiar</source>
        <translation>清除</translation>
    </message>
    <message>
        <source>1 Descarga</source>
        <translation>1 个下载</translation>
    </message>
    <message>
        <source>%1 Descargas</source>
        <translation>%1 个下载</translation>
    </message>
</context>
<context>
    <name>VCDownloadWidget</name>
    <message>
        <source>Descarga cancelada: %1</source>
        <translation>下载已取消：%1</translation>
    </message>
    <message>
        <source>Fichero</source>
        <translation>文件</translation>
    </message>
    <message>
        <source>Parar</source>
        <translation>停止</translation>
    </message>
    <message>
        <source>Abrir</source>
        <translation>打开</translation>
    </message>
    <message>
        <source>bytes</source>
        <translation>字节</translation>
    </message>
    <message>
        <source>kB</source>
        <translation>kB</translation>
    </message>
    <message>
        <source>MB</source>
        <translation>MB</translation>
    </message>
    <message>
        <source>- %4 %5 restante</source>
        <translation>- 剩余 %4 %5</translation>
    </message>
    <message>
        <source>minutos</source>
        <translation>分钟</translation>
    </message>
    <message>
        <source>segundos</source>
        <translation>秒</translation>
    </message>
    <message>
        <source>%1 de %2 (%3/segs) %4</source>
        <translation>%1 / %2（%3/秒）%4</translation>
    </message>
    <message>
        <source>Download cancelled</source>
        <translation>下载已取消</translation>
    </message>
    <message>
        <source>Download interrupted</source>
        <translation>下载已中断</translation>
    </message>
    <message>
        <source>%1 de %2 - Parado</source>
        <translation>%1 / %2 - 已停止</translation>
    </message>
</context>
<context>
    <name>VCNetworkCookieJar</name>
    <message>
        <source>Siempre</source>
        <translation>始终</translation>
    </message>
    <message>
        <source>Nunca</source>
        <translation>从不</translation>
    </message>
    <message>
        <source>Solo de sitios a los que navege</source>
        <translation>仅限我访问的网站</translation>
    </message>
    <message>
        <source>Que expire</source>
        <translation>过期为止</translation>
    </message>
    <message>
        <source>Salir de la aplicación</source>
        <translation>退出应用</translation>
    </message>
    <message>
        <source>Tiempo límite &gt;= 90 días</source>
        <translation>最多 90 天</translation>
    </message>
</context>
<context>
    <name>VCWebConfigDlg</name>
    <message>
        <source>Javascript permitido</source>
        <translation>允许 JavaScript</translation>
    </message>
    <message>
        <source>Plugins permitidos</source>
        <translation>允许插件</translation>
    </message>
    <message>
        <source>Javascript puede abrir ventanas</source>
        <translation>JavaScript 可以打开窗口</translation>
    </message>
    <message>
        <source>Javascript puede acceder al portapapeles</source>
        <translation>JavaScript 可以访问剪贴板</translation>
    </message>
    <message>
        <source>Fuente estandar</source>
        <translation>标准字体</translation>
    </message>
    <message>
        <source>Fuente ancho-fijo</source>
        <translation>等宽字体</translation>
    </message>
    <message>
        <source>Configuración del navegador web</source>
        <translation>浏览器设置</translation>
    </message>
    <message>
        <source>General</source>
        <translation>常规</translation>
    </message>
    <message>
        <source>Apariencia</source>
        <translation>外观</translation>
    </message>
    <message>
        <source>Privacidad</source>
        <translation>隐私</translation>
    </message>
    <message>
        <source>Aceptar</source>
        <translation>确定</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
    <message>
        <source>Usar página actual</source>
        <translation>使用当前页面</translation>
    </message>
    <message>
        <source>Página de inicio</source>
        <translation>主页</translation>
    </message>
    <message>
        <source>Carpeta para descargas</source>
        <translation>下载文件夹</translation>
    </message>
    <message>
        <source>Atributos</source>
        <translation>属性</translation>
    </message>
    <message>
        <source>Excepciones...</source>
        <translation>例外...</translation>
    </message>
    <message>
        <source>Cookies...</source>
        <translation>Cookie...</translation>
    </message>
    <message>
        <source>Cookies</source>
        <translation>Cookie</translation>
    </message>
    <message>
        <source>Acepta cookies:</source>
        <translation>接受 Cookie：</translation>
    </message>
    <message>
        <source>Guardar hasta:</source>
        <translation>保留至：</translation>
    </message>
</context>
<context>
    <name>VCWebFeaturePermissionBar</name>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
    <message>
        <source>Denegar</source>
        <translation>拒绝</translation>
    </message>
    <message>
        <source>Permitir</source>
        <translation>允许</translation>
    </message>
    <message>
        <source>usar la posición</source>
        <translation>获取您的位置</translation>
    </message>
    <message>
        <source>usar el micrófono</source>
        <translation>使用麦克风</translation>
    </message>
    <message>
        <source>usar la camara</source>
        <translation>使用摄像头</translation>
    </message>
    <message>
        <source>usar la camara y el micrófono</source>
        <translation>使用摄像头和麦克风</translation>
    </message>
    <message>
        <source>bloquear el ratón</source>
        <translation>锁定鼠标</translation>
    </message>
    <message>
        <source>usar notificaciones de escritorio</source>
        <translation>显示桌面通知</translation>
    </message>
    <message>
        <source>%1 quiere %2.</source>
        <translation>%1 想要%2。</translation>
    </message>
</context>
<context>
    <name>VCWebNetworkAccessManager</name>
    <message>
        <source>&lt;qt&gt;Introducir usuario y contraseña para &quot;%1&quot; at %2&lt;/qt&gt;</source>
        <translation>&lt;qt&gt;请输入 %2 上“%1”的用户名和密码&lt;/qt&gt;</translation>
    </message>
    <message>
        <source>&lt;qt&gt;Conexión a proxy &quot;%1&quot; usando:&lt;/qt&gt;</source>
        <translation>&lt;qt&gt;使用以下信息连接代理“%1”：&lt;/qt&gt;</translation>
    </message>
</context>
<context>
    <name>VCWebView</name>
    <message>
        <source>Cargando...</source>
        <translation>正在加载...</translation>
    </message>
    <message>
        <source>Cargando: %1</source>
        <translation>正在加载：%1</translation>
    </message>
    <message>
        <source>Error al cargar: %1</source>
        <translation>加载失败：%1</translation>
    </message>
    <message>
        <source>about:blank</source>
        <translation>about:blank</translation>
    </message>
    <message>
        <source>Página de inicio</source>
        <translation>主页</translation>
    </message>
    <message>
        <source>Aumentar zoom</source>
        <translation>放大</translation>
    </message>
    <message>
        <source>Reducir zoom</source>
        <translation>缩小</translation>
    </message>
    <message>
        <source>Zoom normal</source>
        <translation>正常缩放</translation>
    </message>
    <message>
        <source>Página primera de esta sesión</source>
        <translation>本次会话的第一个页面</translation>
    </message>
    <message>
        <source>Ver descargas</source>
        <translation>查看下载</translation>
    </message>
    <message>
        <source>Ver código fuente</source>
        <translation>查看源代码</translation>
    </message>
    <message>
        <source>Configuración</source>
        <translation>设置</translation>
    </message>
    <message>
        <source>Cargar página</source>
        <translation>加载页面</translation>
    </message>
    <message>
        <source>Zoom</source>
        <translation>缩放</translation>
    </message>
    <message>
        <source>Herramientas</source>
        <translation>工具</translation>
    </message>
    <message>
        <source>Código fuente de %1</source>
        <translation>%1 的源代码</translation>
    </message>
</context>
</TS>
