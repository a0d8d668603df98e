<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>Drafton</name>
    <message>
        <source>Navegador &amp;web</source>
        <translation>网页浏览器(&amp;W)</translation>
    </message>
    <message>
        <source>Navegador web</source>
        <translation>网页浏览器</translation>
    </message>
    <message>
        <source>No existe el fichero %1</source>
        <translation>文件 %1 不存在</translation>
    </message>
    <message>
        <source>Buscar en el texto</source>
        <translation>在文本中查找</translation>
    </message>
    <message>
        <source>No se ha encontrado &quot;%1&quot;</source>
        <translation>未找到“%1”</translation>
    </message>
    <message>
        <source>No se ha encontrado &quot;%1&quot; en los scripts de %2</source>
        <translation>在 %2 的脚本中未找到“%1”</translation>
    </message>
    <message>
        <source>Distinguir mayúsculas</source>
        <translation>区分大小写</translation>
    </message>
    <message>
        <source>&amp;Buscar en el texto</source>
        <translation>在文本中查找(&amp;F)</translation>
    </message>
    <message>
        <source>Buscar el &amp;siguiente</source>
        <translation>查找下一个(&amp;N)</translation>
    </message>
    <message>
        <source>Buscar el &amp;anterior</source>
        <translation>查找上一个(&amp;V)</translation>
    </message>
    <message>
        <source>Nuevo fichero</source>
        <translation>新建文件</translation>
    </message>
    <message>
        <source>Nueva carpeta</source>
        <translation>新建文件夹</translation>
    </message>
    <message>
        <source>Importar ficheros...</source>
        <translation>导入文件...</translation>
    </message>
    <message>
        <source>Importar carpeta...</source>
        <translation>导入文件夹...</translation>
    </message>
    <message>
        <source>Guardar en el disco del cliente</source>
        <translation>保存到客户端磁盘</translation>
    </message>
    <message>
        <source>¿Eliminar %1? No se puede deshacer.</source>
        <translation>删除 %1？此操作无法撤销。</translation>
    </message>
    <message>
        <source>Importar ficheros</source>
        <translation>导入文件</translation>
    </message>
    <message>
        <source>Importar carpeta</source>
        <translation>导入文件夹</translation>
    </message>
    <message>
        <source>Ficheros</source>
        <translation>文件</translation>
    </message>
    <message>
        <source>Reemplazar por</source>
        <translation>替换为</translation>
    </message>
    <message>
        <source>Reemplazar todo</source>
        <translation>全部替换</translation>
    </message>
    <message>
        <source>¿Reemplazar &quot;%1&quot; por &quot;%2&quot; en todos los scripts de %3? No se puede deshacer.</source>
        <translation>在 %3 的所有脚本中将“%1”替换为“%2”？此操作无法撤销。</translation>
    </message>
    <message>
        <source>Buscar en scripts</source>
        <translation>在脚本中查找</translation>
    </message>
    <message>
        <source>Buscar y reemplazar en scr&amp;ipts</source>
        <translation>在脚本中查找和替换(&amp;I)</translation>
    </message>
</context>
</TS>
