<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>Drafton</name>
    <message>
        <source>El paquete no llevará los cambios sin guardar.
¿Guardarlos antes?</source>
        <translation>安装包不会包含未保存的更改。
要先保存它们吗？</translation>
    </message>
    <message>
        <source>No se puede escribir %1</source>
        <translation>无法写入 %1</translation>
    </message>
    <message>
        <source>Paquete generado: %1</source>
        <translation>已生成安装包：%1</translation>
    </message>
    <message>
        <source>%1 ya tiene: %2.
¿Desea sustituir sus proyectos por los del paquete?</source>
        <translation>%1 已有：%2。
是否用安装包中的项目替换？</translation>
    </message>
    <message>
        <source>Instalar en %1</source>
        <translation>安装到 %1</translation>
    </message>
    <message>
        <source>Paquetes de instalación (*.kin);;Todos los ficheros (*)</source>
        <translation>安装包 (*.kin);;所有文件 (*)</translation>
    </message>
    <message>
        <source>No se puede instalar %1
%2</source>
        <translation>无法安装 %1
%2</translation>
    </message>
    <message>
        <source>%1 no se ha podido extraer entero</source>
        <translation>无法完整提取 %1</translation>
    </message>
    <message>
        <source>Archivos (*.kin *.kcs);;Todos los ficheros (*)</source>
        <translation>归档 (*.kin *.kcs);;所有文件 (*)</translation>
    </message>
    <message>
        <source>%1 no se puede leer hasta el final</source>
        <translation>无法完整读取 %1</translation>
    </message>
    <message>
        <source>&amp;Extraer...</source>
        <translation>提取(&amp;E)...</translation>
    </message>
    <message>
        <source>Crear pa&amp;quete de instalación...</source>
        <translation>创建安装包(&amp;Q)...</translation>
    </message>
    <message>
        <source>&amp;Instalar paquete...</source>
        <translation>安装软件包(&amp;I)...</translation>
    </message>
    <message>
        <source>&amp;Ver el contenido de un archivo...</source>
        <translation>查看归档内容(&amp;V)...</translation>
    </message>
    <message>
        <source>Importar de %1</source>
        <translation>从 %1 导入</translation>
    </message>
    <message>
        <source>Este equipo</source>
        <translation>本机</translation>
    </message>
    <message>
        <source>&amp;Importar</source>
        <translation>导入(&amp;I)</translation>
    </message>
    <message>
        <source>&amp;Solución:</source>
        <translation>解决方案(&amp;S)：</translation>
    </message>
    <message>
        <source>&amp;Destino:</source>
        <translation>目标(&amp;D)：</translation>
    </message>
    <message>
        <source>Ya existe la solución %1</source>
        <translation>解决方案 %1 已存在</translation>
    </message>
    <message>
        <source>%1 ya se había importado. ¿Desea sustituir sus proyectos?</source>
        <translation>%1 之前已导入。是否替换其项目？</translation>
    </message>
    <message>
        <source>Recibiendo %1</source>
        <translation>正在接收 %1</translation>
    </message>
    <message>
        <source>No se ha podido importar %1</source>
        <translation>无法导入 %1</translation>
    </message>
    <message>
        <source>%1 no comparte ninguna solución que usted pueda exportar</source>
        <translation>%1 没有共享您可以导出的解决方案</translation>
    </message>
    <message>
        <source>%1 se ha importado</source>
        <translation>已导入 %1</translation>
    </message>
    <message>
        <source>Adjuntar a %1</source>
        <translation>附加到 %1</translation>
    </message>
    <message>
        <source>No se ha podido adjuntar %1</source>
        <translation>无法附加 %1</translation>
    </message>
    <message>
        <source>%1 se ha adjuntado</source>
        <translation>已附加 %1</translation>
    </message>
    <message>
        <source>I&amp;mportar solución compartida...</source>
        <translation>导入共享的解决方案(&amp;M)...</translation>
    </message>
    <message>
        <source>Ad&amp;juntar fichero...</source>
        <translation>附加文件(&amp;J)...</translation>
    </message>
    <message>
        <source>No se puede adjuntar %1: su nombre solo puede tener letras latinas.</source>
        <translation>无法附加 %1：其名称只能包含拉丁字母。</translation>
    </message>
</context>
<context>
    <name>VCDlgPaquete</name>
    <message>
        <source>Imágenes (*.png *.jpg *.jpeg *.bmp *.gif)</source>
        <translation>图片 (*.png *.jpg *.jpeg *.bmp *.gif)</translation>
    </message>
    <message>
        <source>Textos (*.txt);;Todos los ficheros (*)</source>
        <translation>文本 (*.txt);;所有文件 (*)</translation>
    </message>
    <message>
        <source>Paquete de instalación de %1</source>
        <translation>%1 的安装包</translation>
    </message>
    <message>
        <source>A&amp;brir descripción...</source>
        <translation>打开描述(&amp;B)...</translation>
    </message>
    <message>
        <source>G&amp;uardar descripción...</source>
        <translation>保存描述(&amp;U)...</translation>
    </message>
    <message>
        <source>&amp;Generar...</source>
        <translation>生成(&amp;G)...</translation>
    </message>
    <message>
        <source>&amp;Nombre:</source>
        <translation>名称(&amp;N)：</translation>
    </message>
    <message>
        <source>&amp;Logo:</source>
        <translation>徽标(&amp;L)：</translation>
    </message>
    <message>
        <source>Bann&amp;er:</source>
        <translation>横幅(&amp;E)：</translation>
    </message>
    <message>
        <source>L&amp;icencia:</source>
        <translation>许可证(&amp;I)：</translation>
    </message>
    <message>
        <source>Ficheros de datos:</source>
        <translation>数据文件：</translation>
    </message>
    <message>
        <source>&amp;Añadir...</source>
        <translation>添加(&amp;A)...</translation>
    </message>
    <message>
        <source>&amp;Quitar</source>
        <translation>移除(&amp;Q)</translation>
    </message>
    <message>
        <source>Descripciones de paquete (*.kii)</source>
        <translation>安装包描述 (*.kii)</translation>
    </message>
    <message>
        <source>%1 no es la descripción de un paquete</source>
        <translation>%1 不是安装包描述</translation>
    </message>
    <message>
        <source>No se puede escribir %1</source>
        <translation>无法写入 %1</translation>
    </message>
    <message>
        <source>Paquetes de instalación (*.kin)</source>
        <translation>安装包 (*.kin)</translation>
    </message>
</context>
<context>
    <name>VCInstalador</name>
    <message>
        <source>Acuerdo de licencia</source>
        <translation>许可协议</translation>
    </message>
    <message>
        <source>Error: el servidor lo ha rechazado o no responde. Lo anterior queda instalado; puede repetir la instalación.</source>
        <translation>错误：服务器已拒绝或无响应。之前的内容保持已安装；您可以重新安装。</translation>
    </message>
    <message>
        <source>Solución %1</source>
        <translation>解决方案 %1</translation>
    </message>
    <message>
        <source>Fichero adjunto %1</source>
        <translation>附件 %1</translation>
    </message>
    <message>
        <source>Proyecto %1</source>
        <translation>项目 %1</translation>
    </message>
    <message>
        <source>Directorio de datos %1</source>
        <translation>数据目录 %1</translation>
    </message>
    <message>
        <source>Fichero de datos %1: ya existe y se conserva</source>
        <translation>数据文件 %1：已存在，予以保留</translation>
    </message>
    <message>
        <source>Fichero de datos %1</source>
        <translation>数据文件 %1</translation>
    </message>
    <message>
        <source>Servidor</source>
        <translation>服务器</translation>
    </message>
    <message>
        <source>En el servidor, con su carpeta de datos:
haldur deploy CARPETA &quot;%1&quot;</source>
        <translation>在服务器上，使用其数据文件夹：
haldur deploy 文件夹 &quot;%1&quot;</translation>
    </message>
    <message>
        <source>Para ponerlo en marcha</source>
        <translation>投入运行</translation>
    </message>
</context>
<context>
    <name>VCPaquete</name>
    <message>
        <source>No es un paquete de instalación, o está incompleto.</source>
        <translation>它不是安装包，或者不完整。</translation>
    </message>
    <message>
        <source>Tiene dos ficheros de datos llamados %1.</source>
        <translation>它包含两个名为 %1 的数据文件。</translation>
    </message>
    <message>
        <source>Le falta %1.</source>
        <translation>它缺少 %1。</translation>
    </message>
    <message>
        <source>No se puede extraer %1: está dañado, o no cabe en %2.</source>
        <translation>无法提取 %1：已损坏，或 %2 空间不足。</translation>
    </message>
    <message>
        <source>Tiene un nombre no válido: %1</source>
        <translation>它包含无效的名称：%1</translation>
    </message>
    <message>
        <source>No tiene ningún proyecto de %1.</source>
        <translation>它不包含 %1 的任何项目。</translation>
    </message>
    <message>
        <source>El proyecto %1 está dañado.</source>
        <translation>项目 %1 已损坏。</translation>
    </message>
    <message>
        <source>La herencia de %1 es circular.</source>
        <translation>%1 的继承是循环的。</translation>
    </message>
</context>
</TS>
