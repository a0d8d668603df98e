<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>Drafton</name>
    <message>
        <source>Carpetas compartidas</source>
        <translation>共享文件夹</translation>
    </message>
    <message>
        <source>Crear directorio...</source>
        <translation>创建目录...</translation>
    </message>
    <message>
        <source>Enviar ficheros...</source>
        <translation>上传文件...</translation>
    </message>
    <message>
        <source>Descargar...</source>
        <translation>下载...</translation>
    </message>
    <message>
        <source>Renombrar...</source>
        <translation>重命名...</translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation>删除</translation>
    </message>
    <message>
        <source>Actualizar</source>
        <translation>刷新</translation>
    </message>
    <message>
        <source>%1 no comparte ninguna carpeta con usted</source>
        <translation>%1 没有与您共享任何文件夹</translation>
    </message>
    <message>
        <source>Enviar ficheros</source>
        <translation>上传文件</translation>
    </message>
    <message>
        <source>Ya existe %1. ¿Reemplazarlo?</source>
        <translation>%1 已存在。是否替换？</translation>
    </message>
    <message>
        <source>Descargar</source>
        <translation>下载</translation>
    </message>
    <message>
        <source>Renombrar</source>
        <translation>重命名</translation>
    </message>
    <message>
        <source>Nuevo nombre:</source>
        <translation>新名称：</translation>
    </message>
    <message>
        <source>&quot;%1&quot; no vale como nombre</source>
        <translation>“%1”不是有效的名称</translation>
    </message>
    <message>
        <source>%1 elementos</source>
        <translation>%1 项</translation>
    </message>
    <message>
        <source>¿Eliminar %1 del servidor? No se puede deshacer.</source>
        <translation>要从服务器删除 %1 吗？此操作无法撤销。</translation>
    </message>
    <message>
        <source>Carpetas com&amp;partidas</source>
        <translation>共享文件夹(&amp;F)</translation>
    </message>
</context>
</TS>
